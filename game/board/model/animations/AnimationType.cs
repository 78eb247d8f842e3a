namespace Loc.Models.Types;

/// <summary>What an animation shows; the name is a part of the animation's name.</summary>
public enum AnimationType
{
    None = 0,
    Creation = 1,
    Idle = 2,
    Activation = 3,
    Explosion = 4,
    Destroying = 5,
    Crash = 6,
    Hit = 7,
}
