namespace Engine;

/// <summary>Keeps images as long as they are used, and forgets those that nobody has asked for longest when they take too much memory.</summary>
sealed class ImageCache
{
    /// <summary>Pictures of the window's size that have room.</summary>
    const int Pictures = 12;

    readonly List<CachedImage> images = [];
    long size, uses;

    public int Count => images.Count;

    static long Room => Pictures * Host.Current.Screen.Bytes;

    public void Add(CachedImage image)
    {
        Touch(image);
        images.Add(image);
        size += image.Bytes;
        if (size > Room) Forget();
    }

    public void Touch(CachedImage image) => image.LastUse = ++uses;

    /// <summary>Images are left to the collector and not disposed of, since somebody may still be drawing one.</summary>
    void Forget()
    {
        images.Sort((one, other) => other.LastUse.CompareTo(one.LastUse));
        for (; size > Room * 3 / 4 && images.Count > 1; images.RemoveAt(images.Count - 1))
        {
            size -= images[^1].Bytes;
            images[^1].Owner.Forget(images[^1]);
        }
        // It can't know how much memory hangs on them.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }
}
