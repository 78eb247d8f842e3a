namespace Loc.Models.Types;

/// <summary>The part or the direction of an animation; the name is a part of the animation's name.</summary>
public enum AnimationSuffix
{
    None = 0,
    Start = 1,
    Loop = 2,
    Finish = 3,
    Up = 4,
    Down = 5,
    Left = 6,
    Right = 7,
    Horizontal = 8,
    Vertical = 9,
}
