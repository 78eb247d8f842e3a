namespace Loc.Core.GridWorks.Types;

/// <summary>
/// A slot of the board: column, row (growing upward) and layer. Also serves as a step or a size.
/// Two points are equal when they name the same cell, whatever their layers; what is computed from points lies on <see cref="Layer.Match"/>.
/// </summary>
public readonly struct Point(int x, int y, Layer layer = Layer.Match) : IEquatable<Point>
{
    public int X { get; } = x;
    public int Y { get; } = y;
    public Layer Layer { get; } = layer;

    public static Point Zero => new(0, 0);

    public int Manhattan => Math.Abs(X) + Math.Abs(Y);

    /// <summary>For a direction: the diagonal step to the left of the way ahead.</summary>
    public Point LeftDiagonal => Y != 0 ? new(-Y, Y) : new(X, X);

    /// <summary>For a direction: the diagonal step to the right of the way ahead.</summary>
    public Point RightDiagonal => X != 0 ? new(X, -X) : new(Y, Y);

    /// <summary>The cell nearest to a place on the board.</summary>
    public static Point FromVector(Vector2 place) =>
        new((int)MathF.Round(place.X / LocConfig.CellSize), (int)MathF.Round(place.Y / LocConfig.CellSize));

    /// <summary>The unit step along the longer axis of a drag; of two equal ones the vertical wins.</summary>
    public static Point FromVectorToDirrection(Vector2 drag) =>
        MathF.Abs(drag.X) > MathF.Abs(drag.Y) ? new(MathF.Sign(drag.X), 0) : new(0, MathF.Sign(drag.Y));

    public Point Abs() => new(Math.Abs(X), Math.Abs(Y));

    public Point ToOrtho() => new(Y, X);

    public Point Swap() => ToOrtho();

    public Point ToLayer(Layer layer) => new(X, Y, layer);

    /// <summary>The next layer up in the same cell.</summary>
    [Spare] public Point GetUpper() => new(X, Y, Layer + 1);

    /// <summary>The next layer down in the same cell.</summary>
    [Spare] public Point GetBelow() => new(X, Y, Layer - 1);

    /// <summary>The middle of the cell in board units.</summary>
    public Vector2 ToVector() => new(X * LocConfig.CellSize, Y * LocConfig.CellSize);

    public bool EqualXY(Point other) => X == other.X && Y == other.Y;

    public bool EqualXY(int x, int y) => X == x && Y == y;

    public bool Equals(Point other) => EqualXY(other);

    public override bool Equals(object? other) => other is Point point && EqualXY(point);

    public override int GetHashCode() => Y + 1000 * X;

    public override string ToString() => $"Point({X}, {Y}, {Layer})";

    public static bool operator ==(Point a, Point b) => a.EqualXY(b);
    public static bool operator !=(Point a, Point b) => !a.EqualXY(b);
    public static Point operator +(Point a, Point b) => new(a.X + b.X, a.Y + b.Y);
    public static Point operator -(Point a, Point b) => new(a.X - b.X, a.Y - b.Y);
    public static Point operator *(Point a, Point b) => new(a.X * b.X, a.Y * b.Y);
    public static Point operator +(Point a, int n) => new(a.X + n, a.Y + n);
    public static Point operator -(Point a, int n) => new(a.X - n, a.Y - n);
    public static Point operator *(Point a, int n) => new(a.X * n, a.Y * n);
    public static Point operator /(Point a, int n) => new(a.X / n, a.Y / n);
    public static Point operator -(int n, Point a) => new(n - a.X, n - a.Y);
    public static Point operator -(Point a) => new(-a.X, -a.Y);
    public static Vector2 operator *(Point a, float f) => new(a.X * f, a.Y * f);
    public static Vector2 operator *(int n, Point a) => new(n * a.X, n * a.Y);
}
