namespace Loc.Models.Types;

/// <summary>The four directions, clockwise. The values are stored in level data.</summary>
public enum Directions
{
    None = -1,
    Up = 0,
    Right = 1,
    Down = 2,
    Left = 3,
}
