using SkiaSharp;

namespace Engine;

/// <summary>
/// A bitmap that a figure is put together from. Most windows are served by the smaller one, which lies below "half" and is read at once, for a figure
/// shows nearly all of its bitmaps all the time.
/// </summary>
sealed class CutoutBitmap(string path)
{
    readonly SKImage half = Unpack(Path.Combine(Path.GetDirectoryName(path)!, "half", Path.GetFileName(path)));
    readonly Lazy<SKImage> whole = new(() => Unpack(path));

    /// <summary>The one that is sharp when it is so many pixels wide.</summary>
    public SKImage At(float width) => width <= half.Width ? half : whole.Value;

    static SKImage Unpack(string path)
    {
        using var packed = SKImage.FromEncodedData(path) ?? throw new InvalidDataException($"{path} is no bitmap.");
        return packed.ToRasterImage(ensurePixelData: true);
    }
}
