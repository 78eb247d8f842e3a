namespace Engine;

/// <summary>The images of an animation's frames, as far as they have been made.</summary>
sealed class FrameStrip
{
    readonly Dictionary<int, FrameImage> images = [];
    bool isForgotten;

    public long Bytes { get; private set; }
    public long LastUse { get; set; }

    public FrameImage? this[int frame] => images.GetValueOrDefault(frame);

    /// <summary>Another thread may have made the same frame meanwhile, or be late.</summary>
    public FrameImage Add(int frame, FrameImage image)
    {
        if (isForgotten || !images.TryAdd(frame, image)) image.Picture?.Dispose();
        else Bytes += image.Bytes;
        return images.GetValueOrDefault(frame, image);
    }

    public void Forget()
    {
        isForgotten = true;
        foreach (var image in images.Values) image.Picture?.Dispose();
        images.Clear();
    }
}
