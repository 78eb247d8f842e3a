namespace Loc.View.Animations;

/// <summary>Hosts what must run beside the command that started it, and may outlive it, but not the level.</summary>
public sealed class StaticAnimator : Component;
