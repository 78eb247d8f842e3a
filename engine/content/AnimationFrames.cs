using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws animations from images of their frames. Laying an image on the canvas takes a fraction of the time that drawing its shapes takes,
/// and effects come in crowds. When an animation begins, other threads make the images that will be needed next.
/// </summary>
public sealed class AnimationFrames
{
    /// <summary>An animation in the form in which it is seen.</summary>
    readonly record struct Look(AnimationFile File, int Colour, float Scale, int Quarters);

    /// <summary>What is turned or scaled by less than this stands still.</summary>
    const float Tolerance = 1e-3f;

    /// <summary>Square units of the view. An image larger than this takes as long as its shapes, and too much memory.</summary>
    const float Largest = 600_000;

    /// <summary>Pictures of the window's size that take as much memory as all images may.</summary>
    const int Room = 12;

    readonly Dictionary<Look, FrameStrip> strips = [];
    readonly Dictionary<float, long> scales = [];
    readonly Host host = Host.Current;
    long size, uses;

    /// <summary>Draws one frame around the origin of the thing that the brush stands at.</summary>
    /// <param name="colour">The row of colours that fills the places which the file leaves open.</param>
    public void Draw(Brush brush, AnimationFile file, int frame, int colour = 0)
    {
        if (file.IsMissing) return;
        var enlarged = brush.Scale / brush.ViewScale;
        if (file.Width * file.Height * enlarged * enlarged > Largest || Quarters(brush.Matrix) is not { } quarters || !IsSteady(brush.Scale))
        {
            var (width, height) = (file.Width, file.Height);
            brush.Tell(new(-width, -height, width, height), (file, frame, colour));
            Draw(brush.Place(), file, frame, colour);
            return;
        }
        var image = Find(new(file, file.Variety(colour), brush.Scale, quarters), frame);
        if (image.Picture == null) return;
        var corner = brush.Matrix.Translation + image.Corner;
        brush.Lay(image.Picture, new(MathF.Round(corner.X), MathF.Round(corner.Y)));
    }

    static void Draw(SKCanvas canvas, AnimationFile file, int frame, int colour) =>
        file.Draw(canvas, SKRect.Create(-file.Width / 2, -file.Height / 2, file.Width, file.Height), frame / file.FrameRate, colour);

    /// <summary>How many times the thing is turned by 90 degrees, clockwise; null when it is turned otherwise, squeezed or mirrored.</summary>
    static int? Quarters(Matrix3x2 m)
    {
        var (along, across) = (new Vector2(m.M11, m.M12), new Vector2(m.M21, m.M22));
        var small = Tolerance * along.Length();
        if ((across - new Vector2(-along.Y, along.X)).Length() > small) return null;
        if (Math.Abs(along.Y) < small) return along.X > 0 ? 0 : 2;
        if (Math.Abs(along.X) < small) return along.Y > 0 ? 1 : 3;
        return null;
    }

    /// <summary>While things grow or shrink, images of every size on the way would be made in vain.</summary>
    bool IsSteady(float scale)
    {
        var now = host.Clock.Steps;
        if (scales.TryGetValue(scale, out var first)) return first < now;
        if (scales.Count > 64) scales.Clear();
        scales[scale] = now;
        return false;
    }

    FrameImage Find(Look look, int frame)
    {
        if (!strips.TryGetValue(look, out var strip)) strips[look] = strip = new();
        var isNew = strip.LastUse == 0;
        strip.LastUse = ++uses;
        var image = strip[frame] ?? Add(strip, frame, Make(look, frame));
        // Not before: only what was drawn once may be drawn on any thread.
        if (isNew) Task.Run(() => MakeRest(look, strip, frame));
        return image;
    }

    static FrameImage Make(Look look, int frame) =>
        FrameImage.Make(look.File.Width * look.Scale, look.File.Height * look.Scale, look.Quarters, canvas =>
        {
            canvas.Scale(look.Scale);
            Draw(canvas, look.File, frame, look.Colour);
        });

    void MakeRest(Look look, FrameStrip strip, int first)
    {
        var count = (int)MathF.Ceiling(look.File.Seconds * look.File.FrameRate);
        for (var i = 1; i < count; i++)
        {
            var frame = (first + i) % count;
            var image = Make(look, frame);
            host.Post(() => Add(strip, frame, image));
        }
    }

    FrameImage Add(FrameStrip strip, int frame, FrameImage image)
    {
        var before = strip.Bytes;
        image = strip.Add(frame, image);
        size += strip.Bytes - before;
        if (size > Room * host.Screen.Bytes) Forget();
        return image;
    }

    /// <summary>Gives up the animations that were not seen for longest, until a third of the room is free.</summary>
    void Forget()
    {
        foreach (var (look, strip) in strips.OrderBy(pair => pair.Value.LastUse).Take(strips.Count - 1).ToList())
        {
            if (size <= Room * host.Screen.Bytes * 2 / 3) return;
            strips.Remove(look);
            size -= strip.Bytes;
            strip.Forget();
        }
    }
}
