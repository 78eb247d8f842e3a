using SkiaSharp;

namespace ContentBuilder;

/// <summary>For bitmaps that must not lose anything: nothing else is read as fast.</summary>
static class Png
{
    public static byte[] Of(SKSurface surface)
    {
        using var pixels = surface.PeekPixels()!;
        using var png = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 6))!;
        return png.ToArray();
    }
}
