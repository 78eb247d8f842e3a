namespace Engine;

/// <summary>Tells which of two objects is drawn over the other, at any time of a step: the pointer asks when both lie under it.</summary>
public sealed class Stacking : IComparer<SceneObject>
{
    /// <summary>The object that is drawn over the other counts as the greater.</summary>
    public static Stacking Order { get; } = new();

    public int Compare(SceneObject? one, SceneObject? other)
    {
        if (one == other) return 0;
        var (first, second) = (PlaceOf(one!), PlaceOf(other!));
        if (first != second && first != null && second != null && Compare(first, second) is not 0 and var order) return order;
        return CompareInTree(one!, other!);
    }

    static int Compare(Layered one, Layered other)
    {
        var layers = one.Object.Host.Renderer.Layers;
        if (layers.IndexOf(one.Layer).CompareTo(layers.IndexOf(other.Layer)) is not 0 and var byLayer) return byLayer;
        if (one.Order.CompareTo(other.Order) is not 0 and var byOrder) return byOrder;
        if ((one is Canvas).CompareTo(other is Canvas) is not 0 and var byKind) return byKind;
        return CompareInTree(one.Object, other.Object);
    }

    /// <summary>What gives the object its place: itself, the nearest canvas above it, or else the first visible thing below it.</summary>
    static Layered? PlaceOf(SceneObject thing)
    {
        if (thing.Get<Drawable>() is { IsEnabled: true, HasOwnPlace: true } own) return own;
        for (var up = thing; up != null; up = up.Parent)
            if (up.Get<Canvas>() is { IsEnabled: true } canvas) return canvas;
        return thing.FindBelow<Drawable>();
    }

    static int CompareInTree(SceneObject one, SceneObject other)
    {
        var (up, down) = (Depth(one), Depth(other));
        var (first, second) = (one, other);
        for (; up > down; up--) first = first.Parent!;
        for (; down > up; down--) second = second.Parent!;
        if (first == second) return Depth(one).CompareTo(Depth(other));
        while (first.Parent != second.Parent) (first, second) = (first.Parent!, second.Parent!);
        return first.SiblingIndex.CompareTo(second.SiblingIndex);
    }

    static int Depth(SceneObject thing)
    {
        var depth = 0;
        for (var up = thing.Parent; up != null; up = up.Parent) depth++;
        return depth;
    }
}
