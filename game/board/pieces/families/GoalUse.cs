namespace Loc.View.Elements;

/// <summary>How a level can ask for a kind of piece.</summary>
public enum GoalUse
{
    Never,

    /// <summary>For so many, which players make or which come from above.</summary>
    Some,

    /// <summary>For all that stand on the board.</summary>
    All,

    /// <summary>The game itself asks for all that stand on the board.</summary>
    Always,
}
