namespace Loc.View.Animations;

/// <summary>A pooled effect of the board.</summary>
public class ConfiguredDragonBonesAnimation : DragonBonesAnimation;
