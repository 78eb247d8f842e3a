namespace Loc.Core.GridWorks.Types;

/// <summary>The slots of a cell, from the bottom up; each holds at most one element. The values are stored in level data.</summary>
public enum Layer
{
    SecondBack = 0,
    Back = 1,

    /// <summary>The pieces that fall and match.</summary>
    Match = 2,

    /// <summary>Holds, among others, the <see cref="ElementType.Empty"/> element that marks a hole in the board.</summary>
    Fore = 3,
    Gravity = 4,
    Blocker = 5,
}
