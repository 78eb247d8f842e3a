using SkiaSharp;

namespace Engine;

/// <summary>What shows where a picture is missing: a pink box with a cross.</summary>
static class Placeholder
{
    public const int Size = 160;

    public static SKImage Draw(int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        using var line = new SKPaint
        {
            Color = SKColors.White, StrokeWidth = Math.Max(1, Math.Min(width, height) / 12f), Style = SKPaintStyle.Stroke, IsAntialias = true,
        };
        surface.Canvas.Clear(SKColors.DeepPink);
        surface.Canvas.DrawRect(0, 0, width, height, line);
        surface.Canvas.DrawLine(0, 0, width, height, line);
        surface.Canvas.DrawLine(0, height, width, 0, line);
        return surface.Snapshot();
    }
}
