namespace Loc.Models.Types;

/// <summary>Where pieces fall to. The values are stored in level data, and differ from those of <see cref="Directions"/>.</summary>
public enum GravityDirection
{
    Down = 0,
    Up = 1,
    Left = 2,
    Right = 3,
}
