namespace Engine;

/// <summary>All that has a place of its own in the one order, from the lowest to the topmost.</summary>
sealed class DrawingOrder
{
    /// <summary>A canvas with all that belongs to it, or a single thing.</summary>
    /// <param name="Mask">Its own mask, or the nearest above it.</param>
    /// <param name="Alpha">What the groups above it leave of it.</param>
    public readonly record struct Entry(Layered Thing, Mask? Mask, float Alpha);

    /// <summary>
    /// Bits of a sort key that number the things in the tree's order; above them stand whether it is a canvas, its order and its layer.
    /// </summary>
    const int NumberBits = 23;
    const ulong NumberMask = (1 << NumberBits) - 1;

    readonly List<Entry> entries = [];
    ulong[] keys = new ulong[256];
    bool withFaded;

    public Layers Layers { get; } = new();

    public int Count => entries.Count;

    public Entry this[int place] => entries[(int)(keys[place] & NumberMask)];

    /// <param name="withFaded">Also takes what is faded to nothing.</param>
    public void Find(SceneObject root, bool withFaded)
    {
        entries.Clear();
        this.withFaded = withFaded;
        Gather(root, inCanvas: false, null, 1);
        Array.Sort(keys, 0, entries.Count);
    }

    /// <summary>What hangs in a canvas without a place of its own is left out: it is drawn with the canvas.</summary>
    void Gather(SceneObject thing, bool inCanvas, Mask? mask, float alpha)
    {
        if (!thing.IsActive) return;
        var parts = thing.Parts;
        Canvas? canvas = null;
        var inner = mask;
        foreach (var part in parts)
            if (part is Canvas { IsEnabled: true } own) canvas = own;
            else if (part is Group { IsEnabled: true } group) alpha *= group.Alpha;
            else if (part is Mask { IsEnabled: true } cut) inner = cut;
        if (alpha <= 0 && !withFaded) return;
        if (canvas != null)
        {
            Add(canvas, mask, alpha);
            inCanvas = true;
        }
        foreach (var part in parts)
            if (part is Drawable { IsEnabled: true, IsVisible: true } drawable && (!inCanvas || drawable.HasOwnPlace))
                Add(drawable, drawable.Mask ?? mask, alpha);
        foreach (var child in thing.Children) Gather(child, inCanvas, inner, alpha);
    }

    void Add(Layered thing, Mask? mask, float alpha)
    {
        if (entries.Count == keys.Length) Array.Resize(ref keys, 2 * keys.Length);
        keys[entries.Count] = (ulong)Layers.IndexOf(thing.Layer) << (NumberBits + 33)
            | (ulong)((uint)thing.Order ^ 0x80000000) << (NumberBits + 1)
            | (thing is Canvas ? 1ul << NumberBits : 0)
            | (uint)entries.Count;
        entries.Add(new(thing, mask, alpha));
    }
}
