using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// An image of something costly, for windows that are drawn anew only where they have changed. It has just the pixels that are covered, so nothing
/// around them is drawn again; and what moves before or behind it takes no more than a copy. While the thing itself moves, it is drawn directly.
/// </summary>
/// <typeparam name="T">All that its look depends on.</typeparam>
sealed class Snapshot<T> where T : struct, IEquatable<T>
{
    (Matrix3x2 Place, SKRect Window) last;
    T? known;
    SKImage? image;
    Vector2 corner;

    /// <param name="reach">Nothing is drawn outside, in the thing's own coordinates.</param>
    public void Draw(Brush brush, SKRect reach, T look, Action<SKCanvas, T> draw)
    {
        var now = (brush.Matrix, brush.Window);
        var isAtRest = now == last;
        last = now;
        if (!isAtRest || !brush.IsMending)
        {
            Forget();
            brush.Tell(reach, look);
            using (brush.Veil(reach)) draw(brush.Place(), look);
            return;
        }
        if (!look.Equals(known))
        {
            Forget();
            Make(look, draw);
        }
        if (image != null) brush.Lay(image, corner);
    }

    public void Forget()
    {
        image?.Dispose();
        (image, known) = (null, null);
    }

    void Make(T look, Action<SKCanvas, T> draw)
    {
        known = look;
        using var notes = new SKPictureRecorder();
        // With a tree, the notes know how far they reach.
        var canvas = notes.BeginRecording(last.Window, useRTree: true);
        canvas.SetMatrix(Brush.ToSkia(last.Place));
        draw(canvas, look);
        using var picture = notes.EndRecording();
        var area = SKRectI.Ceiling(picture.CullRect, outwards: true);
        if (area.Width <= 0 || area.Height <= 0) return;
        using var surface = SKSurface.Create(new SKImageInfo(area.Width, area.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        surface.Canvas.Translate(-area.Left, -area.Top);
        surface.Canvas.DrawPicture(picture);
        (image, corner) = (surface.Snapshot(), new(area.Left, area.Top));
    }
}
