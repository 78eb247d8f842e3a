namespace Loc.Abstract;

/// <summary>The base of all components of the board.</summary>
public abstract class LocContextBehaviour : Component
{
    /// <summary>The level in which this was made. What outlives it never touches the next one.</summary>
    protected Location Loc { get; } = Location.Current!;

    /// <summary>What is shown at the level's cells.</summary>
    protected DragonBonesAnimator Effects => Loc.View.Effects;

    protected static MediaController Media => MediaController.Current;
}
