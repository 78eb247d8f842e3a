/*
 * Holds one particle's state, which Emitter updates in place.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

struct Particle
{
    /// <summary>
    /// In world space under StaysBehind, otherwise the object's own.
    /// </summary>
    public Vector2 Position, Velocity;
    public float Age, Life, Size, Angle, Spin;
    public SKColor Colour;
}
