using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>The visible part of one frame of an animation.</summary>
/// <param name="Picture">Null when nothing is seen.</param>
/// <param name="Corner">Its upper left corner, in pixels from the animation's middle.</param>
sealed record FrameImage(SKImage? Picture, Vector2 Corner)
{
    public long Bytes => Picture == null ? 0 : 4L * Picture.Width * Picture.Height;

    /// <param name="quarters">How many times the frame is turned by 90 degrees, clockwise.</param>
    /// <param name="draw">Draws the frame around the canvas's origin.</param>
    public static FrameImage Make(float width, float height, int quarters, Action<SKCanvas> draw)
    {
        if (quarters % 2 == 1) (width, height) = (height, width);
        var middle = new SKPointI((int)MathF.Ceiling(width / 2), (int)MathF.Ceiling(height / 2));
        using var sheet = new SKBitmap(new SKImageInfo(2 * middle.X, 2 * middle.Y, SKColorType.Bgra8888, SKAlphaType.Premul));
        sheet.Erase(SKColors.Transparent);
        using (var canvas = new SKCanvas(sheet))
        {
            canvas.Translate(middle);
            canvas.RotateDegrees(90 * quarters);
            draw(canvas);
        }
        using var pixels = sheet.PeekPixels();
        var seen = Seen(pixels);
        if (seen.IsEmpty) return new(null, default);
        using var part = new SKBitmap(seen.Width, seen.Height, SKColorType.Bgra8888, SKAlphaType.Premul);
        using (var rows = part.PeekPixels()) pixels.ReadPixels(rows, seen.Left, seen.Top);
        part.SetImmutable(); // so that the image shares its pixels
        return new(SKImage.FromBitmap(part), new(seen.Left - middle.X, seen.Top - middle.Y));
    }

    /// <summary>The smallest rectangle that holds all that is not transparent.</summary>
    static SKRectI Seen(SKPixmap sheet)
    {
        var pixels = sheet.GetPixelSpan<uint>();
        var (left, top, right, bottom) = (sheet.Width, -1, 0, 0);
        for (var y = 0; y < sheet.Height; y++)
        {
            var row = pixels.Slice(y * sheet.Width, sheet.Width);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            if (top < 0) top = y;
            (left, right, bottom) = (Math.Min(left, first), Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1), y + 1);
        }
        return top < 0 ? SKRectI.Empty : new(left, top, right, bottom);
    }
}
