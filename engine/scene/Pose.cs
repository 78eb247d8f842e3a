using System.Numerics;

namespace Engine;

/// <summary>
/// How something is shifted, scaled and turned at one moment of a movement, as the scene counts it: y upward, degrees counter-clockwise.
/// </summary>
public readonly record struct Pose(Vector2 Position, Vector2 Scale, float Rotation)
{
    /// <summary>At rest.</summary>
    public static Pose None { get; } = new(Vector2.Zero, Vector2.One, 0);

    internal Matrix3x2 Around(Vector2 middle)
    {
        var matrix = Matrix3x2.CreateScale(Scale, middle);
        if (Rotation != 0) matrix *= Matrix3x2.CreateRotation(float.DegreesToRadians(Rotation), middle);
        return matrix * Matrix3x2.CreateTranslation(Position);
    }
}
