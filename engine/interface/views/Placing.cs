/*
 * Turns an element's anchor, pivot, box and margin attributes into the numbers of its Area.
 * ViewBuilder calls ApplyToContent for a child of a scroll and Apply for other children; Views
 * calls Apply for a root that is not a view. Shares grow to the right and upwards, so "top" is 1.
 */
using System.Numerics;

namespace Engine;

/// <summary>Reads where an element stands in its parent.</summary>
static class Placing
{
    /// <summary>A point (from = to) or a stretch of the parent's width or height, as shares of it.</summary>
    readonly record struct Span(float From, float To)
    {
        public bool Stretches => From < To;
        public float Middle => (From + To) / 2;
    }

    static readonly Span Start = new(0, 0), Centre = new(.5f, .5f), End = new(1, 1), All = new(0, 1);

    public static void Apply(ViewElement element, Area area, bool isArranged)
    {
        var (x, y) = Anchor(element, "anchor");
        // Without a pivot the anchor serves as one, and a stretch counts by its middle:
        // "stretch-top" gives (0.5, 1).
        var (pivotX, pivotY) = Anchor(element, element["pivot"] is null ? "anchor" : "pivot");
        area.Pivot = new(pivotX.Middle, pivotY.Middle);
        if (x.Stretches && y.Stretches)
        {
            // Stretched both ways, the element gets its size from the margins alone; box is not
            // read.
            var margin = element.Numbers("margin", 4);
            area.Fill(margin[0], margin[1], margin[2], margin[3]);
            return;
        }
        var box = element.Numbers("box", 4);
        (area.AnchorMin, area.AnchorMax) = (new(x.From, y.From), new(x.To, y.To));
        // Along a span the size is a margin on both sides.
        area.SizeDelta = new(x.Stretches ? -2 * box[2] : box[2], y.Stretches ? -2 * box[3] : box[3]);
        // With "stretch-x" the box "0 0 20 80" gives the size delta (-40, 80), and the position on
        // the stretched axis stays 0.
        area.AnchoredPosition = new(x.Stretches ? 0 : box[0], y.Stretches ? 0 : box[1]);
        if (isArranged) area.Nudge = new(box[0], box[1]);
        // A size of 0, written or left out, asks for fitting, except along a stretch, where the
        // parent sets the size.
        area.FitsWidth = !x.Stretches && box[2] == 0;
        area.FitsHeight = !y.Stretches && box[3] == 0;
    }

    /// <summary>The content of a scroll spans it across and begins at its upper left corner.</summary>
    public static void ApplyToContent(ViewElement element, Area area, bool isVertical)
    {
        // Only the size along the scroll's axis is used; the box's position and the anchor
        // attribute are ignored.
        var box = element.Numbers("box", 4);
        (area.AnchorMin, area.AnchorMax) = isVertical ? (new Vector2(0, 1), Vector2.One) : (Vector2.Zero, new Vector2(0, 1));
        area.Pivot = isVertical ? new(.5f, 1) : new(0, .5f);
        area.SizeDelta = isVertical ? new(0, box[3]) : new(box[2], 0);
        (area.FitsWidth, area.FitsHeight) = (!isVertical && box[2] == 0, isVertical && box[3] == 0);
    }

    static (Span X, Span Y) Anchor(ViewElement element, string attribute) => element[attribute] switch
    {
        null or "center" => (Centre, Centre),
        "left" => (Start, Centre),
        "right" => (End, Centre),
        "top" => (Centre, End),
        "bottom" => (Centre, Start),
        "top-left" => (Start, End),
        "top-right" => (End, End),
        "bottom-left" => (Start, Start),
        "bottom-right" => (End, Start),
        "stretch" => (All, All),
        "stretch-x" => (All, Centre),
        "stretch-y" => (Centre, All),
        "stretch-top" => (All, End),
        "stretch-bottom" => (All, Start),
        "stretch-left" => (Start, All),
        "stretch-right" => (End, All),
        _ => throw element.Wrong(attribute),
    };
}
