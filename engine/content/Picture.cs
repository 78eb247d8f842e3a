using SkiaSharp;

namespace Engine;

/// <summary>
/// A picture file, ready in any size. Ask for the image anew in every frame: that costs next to nothing, and what is no longer asked for
/// makes room for others.
/// </summary>
public sealed class Picture
{
    /// <summary>In percent, for kinds of files that lose a little.</summary>
    const int FileQuality = 90;

    readonly PictureFile? file;
    readonly PictureHeader header;
    readonly ImageCache cache;
    readonly Action<Exception> report;
    readonly List<CachedImage> images = [];

    internal Picture(PictureFile? file, ImageCache cache, Action<Exception> report)
    {
        (this.file, this.cache, this.report) = (file, cache, report);
        header = file?.Header ?? new(Placeholder.Size, Placeholder.Size, default, default, Stretches: false);
    }

    public bool IsMissing => file == null;

    /// <summary>Sizes are in units of the drawing.</summary>
    public float Width => header.Width;
    public float Height => header.Height;

    /// <summary>The room that the shadow takes around the visible shape.</summary>
    public Edges Pad => header.Pad;

    /// <summary>
    /// Whether only the middle is stretched when the picture is drawn in another shape; the corners reach in as far as <see cref="Slice"/> says.
    /// </summary>
    public bool Stretches => header.Stretches;
    public Edges Slice => header.Slice;

    /// <summary>The whole picture in exactly so many pixels.</summary>
    public SKImage Image(int width, int height) => Find(width, height, 0).Content.Value;

    /// <summary>The picture stretched to so many pixels; at its corners a unit takes <paramref name="corners"/> pixels.</summary>
    public SKImage Sliced(int width, int height, float corners) => Find(width, height, corners).Content.Value;

    /// <summary>Begins to make an image on another thread, so that it is ready when it is asked for.</summary>
    public void Prepare(int width, int height, float corners = 0) => Find(width, height, corners).Content.Prepare();

    /// <summary>Draws an image that nobody keeps, to put many pictures together into one. Can be called on any thread.</summary>
    public SKImage Copy(int width, int height)
    {
        try
        {
            return Draw(width, height, 0);
        }
        catch (Exception exception)
        {
            return Fail(width, height, exception);
        }
    }

    /// <summary>The whole picture as a file that any program can read.</summary>
    public byte[] Encode(SKEncodedImageFormat format)
    {
        using var image = Copy((int)Width, (int)Height);
        using var file = image.Encode(format, FileQuality);
        return file.ToArray();
    }

    /// <summary>
    /// The scale of the corners that suits a visible shape of this size: strips grow with their height, and corners shrink where they don't fit.
    /// </summary>
    public float CornerScale(float width, float height)
    {
        var isStrip = Height - Slice.Height < Height / 10 && Width - Slice.Width > Width / 8;
        var fits = Math.Min(width / (Slice.Width - Pad.Width), height / (Slice.Height - Pad.Height));
        return Math.Min(isStrip ? height / (Height - Pad.Height) : 1, fits);
    }

    internal void Forget(CachedImage image) => images.Remove(image);

    CachedImage Find(int width, int height, float corners)
    {
        foreach (var image in images)
        {
            if (image.Width != width || image.Height != height || image.Corners != corners) continue;
            cache.Touch(image);
            return image;
        }
        return Add(width, height, corners);
    }

    /// <summary>Apart from the search, which must not allocate.</summary>
    CachedImage Add(int width, int height, float corners)
    {
        var image =
            new CachedImage(this, width, height, corners, new(() => Draw(width, height, corners), exception => Fail(width, height, exception)));
        images.Add(image);
        cache.Add(image);
        return image;
    }

    SKImage Draw(int width, int height, float corners)
    {
        if (file == null) return Placeholder.Draw(width, height);
        return corners == 0 ? file.Draw(width, height) : file.Draw(width, height, corners);
    }

    SKImage Fail(int width, int height, Exception exception)
    {
        report(exception);
        return Placeholder.Draw(width, height);
    }
}
