namespace Loc.Abstract;

/// <summary>The base of board objects that are no components.</summary>
public abstract class LocContext
{
    /// <summary>The level being played.</summary>
    protected static Location Loc => Location.Current!;

    protected static MediaController Media => MediaController.Current;
}
