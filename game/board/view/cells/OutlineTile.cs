namespace Loc.View;

/// <summary>
/// A piece of the line around a group of cells. It lies on a corner where four cells meet, and is turned by quarters to suit them.
/// </summary>
/// <param name="Place">The corner, seen from the middle of the cell that draws the tile.</param>
public readonly record struct OutlineTile(Vector2 Place, OutlineShape Shape, float Rotation)
{
    /// <summary>The four cells around a corner, counter-clockwise from the lower right one.</summary>
    static readonly Point[] Around = [new(1, 0), new(1, 1), new(0, 1), new(0, 0)];

    /// <summary>The tiles that this cell draws. A corner is drawn by the first of its cells that belongs to the group.</summary>
    public static IEnumerable<OutlineTile> Of(Point cell, Func<Point, bool> belongs)
    {
        for (var corner = 0; corner < Around.Length; corner++)
        {
            var origin = cell - Around[corner];
            var inside = Array.ConvertAll(Around, offset => belongs(origin + offset));
            if (Array.IndexOf(inside, true) != corner) continue;
            var place = (new Vector2(.5f) - new Vector2(Around[corner].X, Around[corner].Y)) * LocConfig.CellSize;
            foreach (var (shape, turn) in Join(inside)) yield return new(place, shape, 90 * turn);
        }
    }

    static IEnumerable<(OutlineShape Shape, int Turn)> Join(bool[] inside)
    {
        for (var i = 0; i < inside.Length; i++)
        {
            var (before, here, after) = (inside[(i + 3) % 4], inside[i], inside[(i + 1) % 4]);
            if (here && !before && !after) yield return (OutlineShape.Outer, i);
            if (!here && before && after && inside[(i + 2) % 4]) yield return (OutlineShape.Inner, i + 2);
            if (here && before && !after && !inside[(i + 2) % 4]) yield return (OutlineShape.Straight, i);
        }
    }
}
