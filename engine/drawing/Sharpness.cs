using System.Numerics;

namespace Engine;

/// <summary>
/// Chooses how many pixels a thing's image gets for each of its units. What is at rest gets exactly what it takes; what grows or
/// shrinks keeps an image that is good enough, instead of a new one for every step.
/// </summary>
struct Sharpness
{
    const float Tolerance = 1e-3f;

    /// <summary>A growing image may be enlarged so far before it is made anew.</summary>
    const float Blur = 1.2f;

    /// <summary>Pixels from one picture to the next.</summary>
    const float Fast = 2;

    /// <summary>Pictures without a change of size before it counts as at rest: a bounce stands still for a moment as well.</summary>
    const int Patience = 6;

    float seen;
    int steady;
    Vector2 place;

    /// <summary>Pixels a unit that the image should have.</summary>
    public float Scale { get; private set; }

    /// <summary>It may lie on whole pixels: it is at rest, or so fast that nobody sees the rounding.</summary>
    public bool IsExact { get; private set; }

    public void Look(Brush brush)
    {
        var (scale, plain, now) = (brush.Scale * brush.Fineness, brush.ViewScale * brush.Fineness, brush.Matrix.Translation);
        steady = Math.Abs(scale - seen) <= Tolerance * scale ? steady + 1 : 0;
        var isFirst = Scale == 0;
        if (isFirst && !brush.IsFading && scale > plain / 2) Scale = scale;
        else if (steady >= Patience && !IsAbout(scale)) Scale = scale;
        else if (scale > Scale * Blur) Scale = Step(scale, plain);
        // What is squeezed has another height than its scale says.
        IsExact = brush.Fineness == 1 && IsAbout(scale) && IsAbout(brush.Matrix.M22)
            && (isFirst || Vector2.DistanceSquared(now, place) is 0 or > Fast * Fast);
        (seen, place) = (scale, now);
    }

    readonly bool IsAbout(float scale) => Math.Abs(scale - Scale) <= Tolerance * scale;

    /// <summary>The plain size, or the next of few larger ones, so that things growing to different sizes share their images.</summary>
    static float Step(float scale, float plain)
    {
        while (plain * Blur < scale) plain *= 1.5f;
        return plain;
    }
}
