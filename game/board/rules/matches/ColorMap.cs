namespace Loc.Core.Matching;

/// <summary>
/// The match colours of the board at one moment, for searches that ask for the same cells again and again.
/// Around the board lies a rim without colour, so that nobody has to look out for the edge.
/// </summary>
sealed class ColorMap
{
    public const int None = -1;

    const int Rim = 2;

    int stride;
    int[] colors = [];

    public int this[int x, int y] => colors[(x + Rim) * stride + y + Rim];

    public int this[Point point] => this[point.X, point.Y];

    /// <summary>A hole has no colour, whatever lies in it.</summary>
    public void Read(LocationGrid grid)
    {
        stride = grid.SizeY + 2 * Rim;
        if (colors.Length != (grid.SizeX + 2 * Rim) * stride)
        {
            colors = new int[(grid.SizeX + 2 * Rim) * stride];
            Array.Fill(colors, None);
        }
        for (var x = 0; x < grid.SizeX; x++)
            for (var y = 0; y < grid.SizeY; y++)
            {
                var point = new Point(x, y);
                colors[(x + Rim) * stride + y + Rim] = grid.IsEmpty(point) ? None : grid.GetColor(point);
            }
    }
}
