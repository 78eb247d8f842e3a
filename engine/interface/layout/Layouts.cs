using System.Numerics;

namespace Engine;

/// <summary>
/// Keeps rows, columns, grids and everything that is as large as its content in order. Every question for a place or a size gets the right
/// one at once: what has changed since the last question is laid out before the answer.
/// </summary>
public sealed class Layouts
{
    readonly List<SceneObject> waiting = [];
    bool isWorking;

    internal void Settle()
    {
        if (waiting.Count > 0 && !isWorking) Work();
    }

    /// <summary>
    /// To be called when the object, or what it shows, has another size, or has come, gone or changed its place among its siblings.
    /// </summary>
    internal void Mark(SceneObject thing)
    {
        if (thing.Area == null || isWorking) return;
        var top = thing;
        while (top.Parent is { Area: { } area } parent && (area.FitsWidth || area.FitsHeight || parent.Get<Layout>() != null)) top = parent;
        if (top.NeedsLayout) return;
        top.NeedsLayout = true;
        waiting.Add(top);
    }

    void Work()
    {
        isWorking = true;
        for (var i = 0; i < waiting.Count; i++)
        {
            var thing = waiting[i];
            thing.NeedsLayout = false;
            if (thing is not { IsAlive: true, Area: { } area }) continue;
            try
            {
                if (area.FitsWidth || area.FitsHeight) area.Take(SizeIn(thing, thing.Parent?.Area?.Size ?? Vector2.Zero));
                Arrange(thing);
            }
            catch (Exception exception)
            {
                // What can't be measured must not keep everything else from its place, for good.
                Log.Exception(exception);
            }
        }
        waiting.Clear();
        isWorking = false;
    }

    /// <summary>Places everything below an object whose own size is right.</summary>
    static void Arrange(SceneObject thing)
    {
        var layout = thing.Get<Layout>() is { Enabled: true } own ? own : null;
        layout?.Place();
        foreach (var child in thing.Children)
        {
            if (child.Area is not { } area) continue;
            if (layout == null && (area.FitsWidth || area.FitsHeight)) area.Take(SizeIn(child, thing.Area!.Size));
            Arrange(child);
        }
    }

    /// <summary>How large an object is in a parent of this size.</summary>
    internal static Vector2 SizeIn(SceneObject thing, Vector2 parent)
    {
        var area = thing.Area!;
        var size = parent * (area.AnchorMax - area.AnchorMin) + area.SizeDelta;
        if (area.FitsWidth) size.X = ContentIn(thing, parent.X).X;
        if (area.FitsHeight) size.Y = ContentIn(thing, area.FitsWidth ? parent.X : size.X).Y;
        return size;
    }

    static Vector2 ContentIn(SceneObject thing, float width) =>
        thing.Get<Layout>()?.Measure(width) ?? thing.Get<Drawable>()?.NaturalSize(width) ?? Vector2.Zero;
}
