using System.Text;

namespace Loc.Core.Matching;

/// <summary>One form of pieces in one rotation, as a mask whose first index is the column and whose second is the row.</summary>
public sealed class Figure : IEquatable<Figure>
{
    readonly Point[] covered;

    public FigureData Data { get; }
    public bool[,] Mask { get; }
    public int SizeX => Mask.GetLength(0);
    public int SizeY => Mask.GetLength(1);

    public Figure(FigureData data, bool[,] mask)
    {
        (Data, Mask) = (data, mask);
        covered = [.. GetEnumerable(true)];
    }

    public bool this[int x, int y] => Mask[x, y];

    public bool this[Point point] => Mask[point.X, point.Y];

    /// <summary>The covered cells, kept ready for the match finder.</summary>
    public ReadOnlySpan<Point> Covered => covered;

    [Spare] public bool Exist(Point point) => point.X >= 0 && point.Y >= 0 && point.X < SizeX && point.Y < SizeY;

    public IEnumerable<Point> GetEnumerable(bool onlyTruePoints)
    {
        for (var y = 0; y < SizeY; y++)
            for (var x = 0; x < SizeX; x++)
                if (!onlyTruePoints || Mask[x, y]) yield return new(x, y);
    }

    public bool Equals(Figure? other) =>
        other != null && (ReferenceEquals(Mask, other.Mask) || covered.AsSpan().SequenceEqual(other.covered));

    public override bool Equals(object? other) => Equals(other as Figure);

    public override int GetHashCode() => HashCode.Combine(SizeX, SizeY, covered.Length);

    public override string ToString()
    {
        var text = new StringBuilder();
        for (var x = 0; x < SizeX; x++)
        {
            for (var y = 0; y < SizeY; y++) text.Append(Mask[x, y] ? 'X' : '_');
            text.Append('\n');
        }
        return text.ToString();
    }
}
