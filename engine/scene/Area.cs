using System.Numerics;

namespace Engine;

/// <summary>
/// A rectangle laid out within the parent's rectangle. Anchors are fractions of the parent, from its lower left corner;
/// everything is right at once when asked, at any time of a step.
/// </summary>
public sealed class Area
{
    internal SceneObject Owner { get; }
    Vector2 anchorMin = new(.5f), anchorMax = new(.5f), pivot = new(.5f), anchoredPosition, sizeDelta;

    internal Area(SceneObject owner) => Owner = owner;

    public Vector2 AnchorMin { get => anchorMin; set => Resize(ref anchorMin, value); }
    public Vector2 AnchorMax { get => anchorMax; set => Resize(ref anchorMax, value); }

    /// <summary>The point of the rectangle, as a fraction, that is the object's own origin.</summary>
    public Vector2 Pivot { get => pivot; set => Set(ref pivot, value); }

    /// <summary>Where the pivot lies, seen from the same fraction of the anchors' span.</summary>
    public Vector2 AnchoredPosition
    {
        get
        {
            Owner.Host.Layouts.Settle();
            return anchoredPosition;
        }
        set => Set(ref anchoredPosition, value);
    }

    /// <summary>How much larger the rectangle is than the span of its anchors; with both anchors at one point, its size.</summary>
    public Vector2 SizeDelta
    {
        get
        {
            Owner.Host.Layouts.Settle();
            return sizeDelta;
        }
        set
        {
            if (value.X != sizeDelta.X) FitsWidth = false;
            if (value.Y != sizeDelta.Y) FitsHeight = false;
            Resize(ref sizeDelta, value);
        }
    }

    /// <summary>As wide as what it shows: a picture, a text, or what a row or column holds. Giving it a width ends that.</summary>
    public bool FitsWidth { get; set => Fit(ref field, value); }

    /// <summary>As high as what it shows.</summary>
    public bool FitsHeight { get; set => Fit(ref field, value); }

    /// <summary>Added to the place that a row or a column gives.</summary>
    public Vector2 Nudge { get; set => Resize(ref field, value); }

    /// <summary>The lower left corner, seen from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => AnchoredPosition - sizeDelta * pivot;
        set => SetOffsets(value, OffsetMax);
    }

    /// <summary>The upper right corner, seen from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => AnchoredPosition + sizeDelta * (Vector2.One - pivot);
        set => SetOffsets(OffsetMin, value);
    }

    public Vector2 Size
    {
        get => ParentSize * (anchorMax - anchorMin) + SizeDelta;
        set => SizeDelta = value - ParentSize * (anchorMax - anchorMin);
    }

    /// <summary>The lower left corner in the object's own coordinates.</summary>
    public Vector2 Min => -pivot * Size;

    /// <summary>The middle of the rectangle in the world.</summary>
    public Vector2 WorldMiddle => Owner.ToWorld(Min + Size / 2);

    public bool Contains(Vector2 local)
    {
        var at = local - Min;
        var size = Size;
        return at.X >= 0 && at.Y >= 0 && at.X <= size.X && at.Y <= size.Y;
    }

    /// <summary>The corners in the world: lower left, upper left, upper right, lower right.</summary>
    public Vector2[] WorldCorners()
    {
        var (min, max) = (Min, Min + Size);
        return [Owner.ToWorld(min), Owner.ToWorld(new(min.X, max.Y)), Owner.ToWorld(max), Owner.ToWorld(new(max.X, min.Y))];
    }

    /// <summary>Spans the whole parent, less the given margins.</summary>
    public Area Fill(float left = 0, float top = 0, float right = 0, float bottom = 0)
    {
        (AnchorMin, AnchorMax) = (Vector2.Zero, Vector2.One);
        SetOffsets(new(left, bottom), new(-right, -top));
        return this;
    }

    /// <summary>Where the lower left corner lies, seen from the parent's. A layout puts it there.</summary>
    internal Vector2 Corner
    {
        get => ParentSize * (anchorMin + (anchorMax - anchorMin) * pivot) + anchoredPosition - pivot * Size;
        set => Set(ref anchoredPosition, anchoredPosition + value - Corner);
    }

    /// <summary>Takes the size that a layout has found.</summary>
    internal void Take(Vector2 size) => Set(ref sizeDelta, size - ParentSize * (anchorMax - anchorMin));

    internal Vector2 PlaceInParent
    {
        get => Reference + AnchoredPosition;
        set => AnchoredPosition = value - Reference;
    }

    /// <summary>The point of the parent, in its coordinates, from which the anchored position counts.</summary>
    Vector2 Reference => Owner.Parent?.Area is { } parent
        ? parent.Min + parent.Size * (anchorMin + (anchorMax - anchorMin) * pivot)
        : Vector2.Zero;

    Vector2 ParentSize => Owner.Parent?.Area?.Size ?? Vector2.Zero;

    void SetOffsets(Vector2 min, Vector2 max)
    {
        SizeDelta = max - min;
        AnchoredPosition = min + sizeDelta * pivot;
    }

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        Owner.MarkMoved();
    }

    void Resize(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        Set(ref field, value);
        Owner.Host.Layouts.Mark(Owner);
    }

    void Fit(ref bool field, bool value)
    {
        if (field == value) return;
        field = value;
        Owner.Host.Layouts.Mark(Owner);
    }
}
