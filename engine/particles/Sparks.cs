using SkiaSharp;

namespace Engine;

/// <summary>
/// Ready images of particles in every colour and in sizes that lie close together. Laying such an image on the canvas as it is takes a
/// tenth of the time that scaling and tinting takes without a graphics card.
/// </summary>
sealed class Sparks
{
    readonly record struct Kind(Picture? Picture, SKColor Colour, int Level);

    /// <summary>From one size to the next.</summary>
    const float Growth = 1.1f;

    const int MostImages = 4000;

    static readonly float LogGrowth = MathF.Log(Growth);

    readonly Dictionary<Kind, SKImage> images = [];

    /// <summary>An image about so many pixels wide; without a picture it is a soft dot of light.</summary>
    public SKImage Image(Picture? picture, SKColor colour, float pixels)
    {
        var kind = new Kind(picture, colour, (int)MathF.Round(MathF.Log(Math.Max(1, pixels)) / LogGrowth));
        return images.TryGetValue(kind, out var known) ? known : Make(kind);
    }

    SKImage Make(Kind kind)
    {
        if (images.Count == MostImages) images.Clear();
        var width = (int)MathF.Round(MathF.Pow(Growth, kind.Level));
        var height = kind.Picture is { } shape ? Math.Max(1, (int)MathF.Round(width * shape.Height / shape.Width)) : width;
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        if (kind.Picture is { } picture)
        {
            using var tint = SKColorFilter.CreateBlendMode(kind.Colour, SKBlendMode.Modulate);
            using var paint = new SKPaint { ColorFilter = tint };
            surface.Canvas.DrawImage(picture.Image(width, height), 0, 0, SKSamplingOptions.Default, paint);
        }
        else
        {
            var radius = width / 2f;
            var (core, rim) = (kind.Colour, kind.Colour.WithAlpha(0));
            using var glow =
                SKShader.CreateRadialGradient(new(radius, radius), radius, [core, core.WithAlpha(150), rim], [.25f, .5f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = glow };
            surface.Canvas.DrawPaint(paint);
        }
        return images[kind] = surface.Snapshot();
    }
}
