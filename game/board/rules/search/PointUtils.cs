namespace Loc.Core.Matching;

public static class PointUtils
{
    static readonly Point[] edgeSides = [new(1, 0), new(-1, 0), new(0, -1), new(0, 1)];

    /// <summary>The steps to the cells beside one, in the order in which a hit spreads: right, left, below, above.</summary>
    public static ReadOnlySpan<Point> EdgeSides => edgeSides;
}
