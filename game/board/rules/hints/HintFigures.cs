namespace Loc.Core.Matching;

/// <summary>Sees the lines, crosses and squares within a group of cells.</summary>
sealed class HintFigures
{
    readonly HashSet<Point> highlightPointsSet = [], unusedPoints = [];
    readonly List<Point> horizontals = [], verticals = [];

    /// <summary>The hint for a group, lit up only where a figure lies, or null when the group holds none.</summary>
    public HintData? CalculateHintData(Element wrongElement, Element correctElement, List<Point> group)
    {
        if (group.Count < 3) return null;
        highlightPointsSet.Clear();
        unusedPoints.Clear();
        foreach (var point in group)
        {
            highlightPointsSet.Add(point);
            unusedPoints.Add(point);
        }
        var (longest, maxCross, hasSquare) = (0, 0, false);
        foreach (var point in group)
        {
            Follow(point, DirectionsConfig.HorizontalDirections, horizontals);
            Follow(point, DirectionsConfig.VerticalDirections, verticals);
            hasSquare = hasSquare || HasSquareAtPoint(point);
            longest = Math.Max(longest, Math.Max(horizontals.Count, verticals.Count));
            if (horizontals.Count >= 3 && verticals.Count >= 3) maxCross = Math.Max(maxCross, horizontals.Count + verticals.Count - 1);
            if (horizontals.Count >= 3) unusedPoints.ExceptWith(horizontals);
            if (verticals.Count >= 3) unusedPoints.ExceptWith(verticals);
        }
        if (!hasSquare && longest < 3) return null;
        return new(wrongElement, correctElement, group.FindAll(point => !unusedPoints.Contains(point)), HintType.Simple)
        {
            HasLine3 = longest >= 3,
            HasLine4 = longest >= 4,
            HasLine5 = longest >= 5,
            HasSquare = hasSquare,
            HasCross = maxCross > 0,
            MaxCross = maxCross,
        };
    }

    void Follow(Point start, ReadOnlySpan<Point> directions, List<Point> line)
    {
        line.Clear();
        line.Add(start);
        foreach (var direction in directions)
            for (var next = start + direction; highlightPointsSet.Contains(next); next += direction) line.Add(next);
    }

    bool HasSquareAtPoint(Point point)
    {
        var (right, up) = (point + new Point(1, 0), point + new Point(0, 1));
        var corner = right + new Point(0, 1);
        if (!highlightPointsSet.Contains(right) || !highlightPointsSet.Contains(up) || !highlightPointsSet.Contains(corner)) return false;
        unusedPoints.Remove(point);
        unusedPoints.Remove(right);
        unusedPoints.Remove(up);
        unusedPoints.Remove(corner);
        return true;
    }
}
