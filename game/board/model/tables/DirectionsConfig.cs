namespace Loc.Models.Config;

/// <summary>The unit steps of the four directions, and turning from one to another.</summary>
public static class DirectionsConfig
{
    static readonly Point[] Steps = [new(0, 1), new(1, 0), new(0, -1), new(-1, 0)];
    static readonly Point[] Horizontal = [new(1, 0), new(-1, 0)];
    static readonly Point[] Vertical = [new(0, 1), new(0, -1)];

    /// <summary>The steps in the order of the <see cref="Types.Directions"/> values: up, right, down, left.</summary>
    public static ReadOnlySpan<Point> Directions => Steps;

    public static ReadOnlySpan<Point> HorizontalDirections => Horizontal;

    public static ReadOnlySpan<Point> VerticalDirections => Vertical;

    public static Point GetDirection(Directions direction) => Steps[(int)direction];

    /// <summary>Counts on past <see cref="Types.Directions.Left"/> with <see cref="Types.Directions.Up"/>.</summary>
    public static Point GetDirection(int direction) => Steps[direction % 4];

    public static Directions DirectionFromPoint(Point step) => (Directions)Array.IndexOf(Steps, step);

    /// <summary>The next direction clockwise.</summary>
    public static Directions GetNext(Directions direction) => (Directions)(((int)direction + 1) % 4);

    public static Directions GetOpposite(Directions direction) => (Directions)(((int)direction + 2) % 4);

    [Spare] public static Directions GetPrevious(Directions direction) => (Directions)(((int)direction + 3) % 4);
}
