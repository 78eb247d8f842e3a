using System.Text.Json.Serialization;

namespace Loc.Models.Config;

/// <summary>
/// The cells of a level, row by row. Rows count from the top here and from the bottom on the board;
/// <see cref="GetByGamePos"/> and <see cref="ConvertToGamePos"/> lead from one to the other.
/// </summary>
public sealed class GridConfigData
{
    public const int MIN_SIZE = 3;
    public const int DEFAULT_SIZE = 8;

    [JsonPropertyName("SX")]
    public int SizeX { get; set; }

    [JsonPropertyName("SY")]
    public int SizeY { get; set; }

    [JsonPropertyName("CLS")]
    public List<CellConfigData> Cells { get; set => field = value ?? []; } = [];

    public CellConfigData this[int x, int y]
    {
        get => Cells[x + y * SizeX];
        set => Cells[x + y * SizeX] = value;
    }

    public CellConfigData this[Point point]
    {
        get => this[point.X, point.Y];
        set => this[point.X, point.Y] = value;
    }

    /// <summary>Makes all cells anew, without any element.</summary>
    public void SetSize(int sizeX, int sizeY)
    {
        (SizeX, SizeY, Cells) = (sizeX, sizeY, new(sizeX * sizeY));
        for (var i = 0; i < sizeX * sizeY; i++) Cells.Add(new());
    }

    /// <summary>The cell that stands at a point of the board.</summary>
    public CellConfigData GetByGamePos(Point p) => this[p.X, SizeY - 1 - p.Y];

    /// <summary>The board's point of a cell that is given by column and row from the top, or the other way round.</summary>
    public Point ConvertToGamePos(Point p) => new(p.X, SizeY - 1 - p.Y);

    public bool Exist(Point p) => p.X >= 0 && p.X < SizeX && p.Y >= 0 && p.Y < SizeY;

    public GridConfigData Copy() => new() { SizeX = SizeX, SizeY = SizeY, Cells = Cells.ConvertAll(cell => cell.Copy()) };

    [Spare] public void Clear()
    {
        foreach (var cell in Cells) cell.Clear();
    }

    /// <summary>Puts a simple piece of random colour into every cell.</summary>
    public void FillByDefaultElement()
    {
        foreach (var cell in Cells) cell.SetLayerData(Layer.Match, LayerConfigData.GetDefaultCellLayer());
    }

    /// <summary>All cells: the first column from the top, then the next.</summary>
    public IEnumerable<Point> GetPoints()
    {
        for (var x = 0; x < SizeX; x++)
            for (var y = 0; y < SizeY; y++) yield return new(x, y);
    }

    public List<CellConfigData> GetRow(int y) => y >= 0 && y < SizeY ? Cells.GetRange(y * SizeX, SizeX) : [];

    public List<CellConfigData> GetColumn(int x)
    {
        var column = new List<CellConfigData>();
        if (x < 0 || x >= SizeX) return column;
        for (var y = 0; y < SizeY; y++) column.Add(this[x, y]);
        return column;
    }

    /// <summary>Where this very cell stands, or null.</summary>
    public Point? GetCellPoint(CellConfigData cell)
    {
        foreach (var point in GetPoints())
            if (this[point] == cell) return point;
        return null;
    }

    /// <summary>The direction that a gravitation element sets in the cell, else the default.</summary>
    public GravityDirection GetGravity(Point p, GravityDirection defaultGravity) =>
        this[p].GetLayerData(Layer.Gravity) is { Element: ElementType.Gravitation } own ? own.Gravity : defaultGravity;

    /// <summary>True when some open piece gets its colour only when the level is built.</summary>
    public bool HasRandomColoredElements() => Cells.Exists(static cell =>
        cell.GetLayerData(Layer.Match) is { IsRandomColor: true } piece
        && (piece.HasColor() || piece.Element == ElementType.SpinShooter)
        && cell.GetLayerData(Layer.Blocker) == null
        && cell.GetLayerData(Layer.Fore) == null);
}
