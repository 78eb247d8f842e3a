namespace Loc.Core.Matching;

/// <summary>A cell, and how many cells of its colour follow it without a gap in each direction.</summary>
public sealed class MatchPointData(Point point)
{
    static readonly Point[] directions = [new(1, 0), new(-1, 0), new(0, 1), new(0, -1)];

    readonly int[] rowLengths = new int[directions.Length];

    public Point Point { get; } = point;

    public int HorizontalLength => rowLengths[(int)MatchDirections.Right] + rowLengths[(int)MatchDirections.Left] + 1;
    public int VerticalLength => rowLengths[(int)MatchDirections.Up] + rowLengths[(int)MatchDirections.Down] + 1;
    public bool HasCross => HorizontalLength >= 3 && VerticalLength >= 3;

    /// <summary>The number of cells of the cross whose centre is this cell.</summary>
    public int CrossFigurePower => HorizontalLength + VerticalLength - 1;

    public static Point GetDirection(MatchDirections direction) => directions[(int)direction];

    public Point GetPointAt(MatchDirections direction, int distance) => Point + GetDirection(direction) * distance;

    /// <summary>The last cell of the run in this direction.</summary>
    public Point GetEndPoint(MatchDirections direction) => GetPointAt(direction, GetRow(direction));

    public int GetRow(MatchDirections direction) => rowLengths[(int)direction];

    public void SetRow(MatchDirections direction, int value) => rowLengths[(int)direction] = value;
}
