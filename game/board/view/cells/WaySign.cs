namespace Loc.View;

/// <summary>An arrow on the board's edge, for sweets that go along it.</summary>
/// <param name="Cell">The first cell of its stretch of the edge.</param>
/// <param name="Place">In cells, from the middle of that one.</param>
/// <param name="Way">Where the arrow points.</param>
public readonly record struct WaySign(Point Cell, Vector2 Place, Point Way)
{
    /// <summary>Half a cell would be on the line.</summary>
    const float ToEdge = .57f;

    /// <summary>
    /// Each side of the board has one for each way that sweets go there, on the longest stretch. A board on which all fall down needs none.
    /// </summary>
    /// <param name="way">Where a sweet in a cell goes.</param>
    public static IEnumerable<WaySign> Of(IReadOnlySet<Point> cells, Func<Point, Point> way)
    {
        if (cells.All(cell => way(cell).Y < 0)) return [];
        var stretches = new List<(Point Side, Point Way, Point Start, Point Length)>();
        foreach (var side in DirectionsConfig.Directions)
            foreach (var cell in cells)
                if (way(cell).Abs() == side.ToOrtho().Abs() && IsOuter(cell, side)) Follow(cell, side);
        return stretches.GroupBy(static stretch => (stretch.Side, stretch.Way))
            .Select(static group => group.MaxBy(static stretch => stretch.Length.Manhattan))
            .Select(static longest => new WaySign(longest.Start, longest.Side * ToEdge + longest.Length * .5f, longest.Way));

        void Follow(Point start, Point side)
        {
            var (end, step) = (start, way(start));
            while (cells.Contains(end + step) && way(end + step) == step && IsOuter(end + step, side)) end += step;
            // A single cell is too short for an arrow.
            if (end != start) stretches.Add((side, step, start, end - start));
        }

        // Gaps in the board have edges too, but no room for signs.
        bool IsOuter(Point cell, Point side) => !cells.Any(other => other != cell && other - cell == side * (other - cell).Manhattan);
    }
}
