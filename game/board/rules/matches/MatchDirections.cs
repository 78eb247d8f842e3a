namespace Loc.Core.Matching;

/// <summary>The opposite of a direction differs from it in the lowest bit.</summary>
public enum MatchDirections
{
    Right = 0,
    Left = 1,
    Up = 2,
    Down = 3,
}
