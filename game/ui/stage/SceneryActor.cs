using SkiaSharp;

namespace Core.UI;

/// <summary>
/// One moving picture of a scene. It keeps its place until it has moved by more than can be seen: at rest a window without a graphics card
/// has next to nothing to draw then.
/// </summary>
sealed class SceneryActor(SceneryPut put, SceneryPart part, int number)
{
    /// <summary>Pixels, and the steps in which something fades.</summary>
    const float Least = .6f, Fades = 24;

    readonly float phase = (put.At.X + put.At.Y) / 300 + .17f * number;
    Matrix3x2 place;

    /// <param name="thing">Leads from the thing's own coordinates to the still picture's pixels.</param>
    /// <param name="window">Leads from there to the window's.</param>
    public void Draw(Brush brush, double time, Matrix3x2 thing, float scale, Matrix3x2 window, float alpha, float gust, SKColor tint)
    {
        alpha = Fade(alpha * part.Alpha(time, phase));
        var picture = part.Picture;
        var (width, height) = (Pixels(picture.Width), Pixels(picture.Height));
        if (brush.IsRehearsal) picture.Prepare(width, height);
        if (alpha <= 0 || brush.IsRehearsal) return;
        var size = new Vector2(picture.Width, picture.Height) * part.Scale;
        var now = Matrix3x2.CreateScale(size.X / width,
            size.Y / height) * Matrix3x2.CreateTranslation(part.At - size / 2) * part.Pose(time, phase, gust) * thing;
        if (IsFar(now, new(width, height))) place = now;
        brush.Take(part.IsLit ? SKColors.White : tint, alpha);
        brush.Picture(picture.Image(width, height), place * window);

        int Pixels(float units) => Math.Max(1, (int)MathF.Ceiling(units * part.Scale * put.Scale * scale));
    }

    /// <summary>The nearest of the few strengths in which something is seen.</summary>
    public static float Fade(float alpha) => MathF.Round(alpha * Fades) / Fades;

    bool IsFar(Matrix3x2 now, Vector2 size) =>
        Moved(Vector2.Zero, now) || Moved(size, now) || Moved(size with { X = 0 }, now) || Moved(size with { Y = 0 }, now);

    bool Moved(Vector2 corner, Matrix3x2 now) =>
        Vector2.DistanceSquared(Vector2.Transform(corner, now), Vector2.Transform(corner, place)) > Least * Least;
}
