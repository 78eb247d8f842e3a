namespace Loc.Core.GridWorks.Types;

/// <summary>Compares points as keys: by cell, not by layer.</summary>
public sealed class PointEqualityComparer : IEqualityComparer<Point>
{
    public bool Equals(Point a, Point b) => a.EqualXY(b);

    public int GetHashCode(Point point) => point.GetHashCode();
}
