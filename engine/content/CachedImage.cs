using SkiaSharp;

namespace Engine;

/// <summary>A picture in one size.</summary>
/// <param name="Corners">Pixels that a unit takes at the corners of a stretched picture; 0 when the whole picture is scaled.</param>
sealed record CachedImage(Picture Owner, int Width, int Height, float Corners, Deferred<SKImage> Content)
{
    public long Bytes => 4L * Width * Height;
    public long LastUse { get; set; }
}
