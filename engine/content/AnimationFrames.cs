using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws animations from images of their frames, which it makes at first use and keeps as long as there is room. Laying an image on the
/// canvas takes a fraction of the time that drawing its shapes takes, and effects come in crowds that show the same frame.
/// </summary>
public sealed class AnimationFrames
{
    readonly record struct Key(AnimationFile File, int Frame, int Colour, float Scale, int Quarters);

    /// <summary>What is turned or scaled by less than this stands still.</summary>
    const float Tolerance = 1e-3f;

    readonly Dictionary<Key, FrameImage> images = [];
    readonly Dictionary<float, long> scales = [];
    long size, uses;

    /// <summary>Bytes of memory that the images may take before the oldest half of them is given up.</summary>
    public long Room { get; set; } = 192 << 20;

    /// <summary>Draws one frame around the origin of the thing that the brush stands at.</summary>
    /// <param name="colour">The row of colours that fills the places which the file leaves open.</param>
    public void Draw(Brush brush, AnimationFile file, int frame, int colour = 0)
    {
        if (file.IsMissing) return;
        if (Quarters(brush.Matrix) is not { } quarters || !IsSteady(brush.Scale))
        {
            file.Draw(brush.Place(), Place(file), frame / file.FrameRate, colour);
            return;
        }
        var image = Find(new(file, frame, colour, brush.Scale, quarters));
        if (image.Picture == null) return;
        var corner = brush.Matrix.Translation + image.Corner;
        brush.Pixels().DrawImage(image.Picture, MathF.Round(corner.X), MathF.Round(corner.Y), SKSamplingOptions.Default, brush.Paint);
    }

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
        var now = Host.Current.Clock.Steps;
        if (scales.TryGetValue(scale, out var first)) return first < now;
        if (scales.Count > 64) scales.Clear();
        scales[scale] = now;
        return false;
    }

    FrameImage Find(Key key)
    {
        if (!images.TryGetValue(key, out var image))
        {
            images[key] = image = FrameImage.Make(canvas => key.File.Draw(canvas, Place(key.File), key.Frame / key.File.FrameRate, key.Colour), key.File, key.Scale, key.Quarters);
            size += image.Bytes;
            if (size > Room) Forget();
        }
        image.LastUse = ++uses;
        return image;
    }

    static SKRect Place(AnimationFile file) => SKRect.Create(-file.Width / 2, -file.Height / 2, file.Width, file.Height);

    void Forget()
    {
        foreach (var (key, image) in images.OrderBy(pair => pair.Value.LastUse).Take(images.Count / 2).ToList())
        {
            images.Remove(key);
            size -= image.Bytes;
            image.Picture?.Dispose();
        }
    }
}
