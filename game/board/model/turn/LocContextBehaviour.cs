namespace Loc.Abstract;

/// <summary>The base of all components of the board.</summary>
public abstract class LocContextBehaviour : Component
{
    /// <summary>The level being played.</summary>
    protected static Location Loc => Location.Current!;

    protected static MediaController Media => MediaController.Current;
}
