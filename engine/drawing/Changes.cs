using SkiaSharp;

namespace Engine;

/// <summary>Finds out where a picture differs from the one before it, by comparing what was drawn.</summary>
public sealed class Changes
{
    /// <summary>More areas than this are joined: each is brought into the window by itself.</summary>
    const int Most = 32;

    /// <summary>So many pixels are drawn and shown again sooner than one more area.</summary>
    const int Few = 4000;

    /// <summary>Strokes that are looked through to find where two pictures go on alike.</summary>
    const int Reach = 64;

    readonly List<SKRectI> areas = [];
    List<Stroke> before = [], now = [];
    SKRectI window;

    /// <summary>The areas that differ, in pixels. They don't overlap.</summary>
    public IReadOnlyList<SKRectI> Areas => areas;

    internal void Begin(SKRectI window)
    {
        (before, now) = (now, before);
        now.Clear();
        areas.Clear();
        if (this.window == window) return;
        this.window = window;
        Add(window);
    }

    internal void Add(Stroke stroke) => now.Add(stroke);

    /// <summary>Where both pictures drew the same things in the same order, nothing has changed; everything else marks its area.</summary>
    internal void End()
    {
        var (i, j) = (0, 0);
        while (i < before.Count && j < now.Count)
        {
            var (old, made) = (before[i], now[j]);
            if (old == made)
            {
                i++;
                j++;
                continue;
            }
            var (skipped, added) = old.Owner == made.Owner ? (1, 1) : Resume(i, j);
            for (; skipped > 0; skipped--) Add(before[i++].Area);
            for (; added > 0; added--) Add(now[j++].Area);
        }
        for (; i < before.Count; i++) Add(before[i].Area);
        for (; j < now.Count; j++) Add(now[j].Area);
    }

    /// <summary>How many strokes have gone and come until both pictures draw the same thing again.</summary>
    (int Gone, int Come) Resume(int i, int j)
    {
        for (var ahead = 1; ahead < Reach; ahead++)
        {
            if (j + ahead < now.Count && now[j + ahead].Owner == before[i].Owner) return (0, ahead);
            if (i + ahead < before.Count && before[i + ahead].Owner == now[j].Owner) return (ahead, 0);
        }
        return (1, 1);
    }

    void Add(SKRectI area)
    {
        area.Intersect(window);
        if (area.Width <= 0 || area.Height <= 0) return;
        for (var i = 0; i < areas.Count; i++)
        {
            if (!IsNear(areas[i], area) && areas.Count < Most) continue;
            area = SKRectI.Union(areas[i], area);
            areas.RemoveAt(i);
            i = -1;
        }
        areas.Add(area);
    }

    /// <summary>Two areas are one when they overlap, or when hardly anything lies between them.</summary>
    static bool IsNear(SKRectI one, SKRectI other) =>
        one.IntersectsWith(other) || Size(SKRectI.Union(one, other)) - Size(one) - Size(other) < Few;

    static int Size(SKRectI area) => area.Width * area.Height;
}
