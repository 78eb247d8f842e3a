using System.Numerics;

namespace Engine;

/// <summary>Rows of equal cells, filled from the upper left. Each object is placed inside its cell by its own anchors.</summary>
public sealed class Grid : Layout
{
    public Vector2 Cell { get; set => Change(ref field, value); }

    internal override Vector2 Measure(float width)
    {
        var columns = Columns(width);
        var rows = (Members(Cell).Count + columns - 1) / columns;
        return new(width, rows * (Cell.Y + Gap.Y) - (rows > 0 ? Gap.Y : 0) + Pad.Height);
    }

    internal override void Place()
    {
        var size = Object.Area!.Size;
        var members = Members(Cell);
        var columns = Columns(size.X);
        for (var i = 0; i < members.Count; i++)
        {
            var (column, row) = (i % columns, i / columns);
            var inRow = Math.Min(columns, members.Count - row * columns);
            var left = Pad.Left + Align * (size.X - Pad.Width - inRow * (Cell.X + Gap.X) + Gap.X) + column * (Cell.X + Gap.X);
            var bottom = size.Y - Pad.Top - row * (Cell.Y + Gap.Y) - Cell.Y;
            Put(members[i].Thing.Area!, members[i].Size, new(left, bottom));
        }
    }

    /// <summary>An area is always seen from its parent, so what spans its cell gets the cell's size for good.</summary>
    void Put(Area area, Vector2 size, Vector2 cell)
    {
        var middle = (area.AnchorMin + area.AnchorMax) / 2;
        (area.AnchorMin, area.AnchorMax) = (middle, middle);
        area.Take(size);
        area.Corner = cell + Cell * middle - area.Pivot * size + area.Nudge;
    }

    int Columns(float width) => Math.Max(1, (int)((width - Pad.Width + Gap.X + .5f) / (Cell.X + Gap.X)));
}
