using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>The visible part of one frame of an animation.</summary>
/// <param name="Picture">Null when nothing is seen.</param>
/// <param name="Corner">Its upper left corner, in pixels from the animation's middle.</param>
sealed record FrameImage(SKImage? Picture, Vector2 Corner)
{
    public long Bytes => Picture == null ? 0 : 4L * Picture.Width * Picture.Height;
    public long LastUse { get; set; }

    /// <param name="draw">Draws the frame around the canvas's origin.</param>
    /// <param name="quarters">How many times it is turned by 90 degrees, clockwise.</param>
    public static FrameImage Make(Action<SKCanvas> draw, AnimationFile file, float scale, int quarters)
    {
        var (width, height) = ((int)MathF.Ceiling(file.Width * scale / 2) * 2, (int)MathF.Ceiling(file.Height * scale / 2) * 2);
        if (quarters % 2 == 1) (width, height) = (height, width);
        using var sheet = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        sheet.Erase(SKColors.Transparent);
        using (var canvas = new SKCanvas(sheet))
        {
            canvas.Translate(width / 2, height / 2);
            canvas.RotateDegrees(90 * quarters);
            canvas.Scale(scale);
            draw(canvas);
        }
        using var pixels = sheet.PeekPixels();
        var seen = Seen(pixels);
        if (seen.IsEmpty) return new(null, default);
        using var part = pixels.ExtractSubset(seen);
        return new(SKImage.FromPixelCopy(part), new(seen.Left - width / 2, seen.Top - height / 2));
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
