using System.Numerics;

namespace Engine;

/// <summary>Where something stands at one moment of an animation that moves it along: shift and scale as the scene counts them, turn in degrees.</summary>
public readonly record struct Pose(Vector2 Position, Vector2 Scale, float Rotation);
