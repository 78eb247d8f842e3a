using Loc.Bot;

namespace Tests.Board;

/// <summary>An empty board, on which a test puts single pieces.</summary>
sealed class BareBoard : IDisposable
{
    public TestHost Game { get; }
    public Location Loc { get; }
    public LocationGrid Grid => Loc.Grid;

    /// <param name="cells">
    /// Rows from the top: "." a cell, "o" a passable one, "#" none, "v" one from which pieces come; arrows give a cell its own gravity.
    /// </param>
    public BareBoard(params string[] cells)
    {
        Game = new();
        Loc = LevelStart.Build(Describe(cells), simulation: true)!;
    }

    public Element Put(ElementType type, int x, int y, Layer layer = Layer.Match, int color = 0, Directions direction = Directions.Up) =>
        Loc.SpawnAndAddElement(type, new(x, y, layer), color, dir: direction);

    public static LevelConfigData Describe(params string[] cells)
    {
        var config = new LevelConfigData();
        config.Grid.SetSize(cells[0].Length, cells.Length);
        for (var y = 0; y < cells.Length; y++)
            for (var x = 0; x < cells[y].Length; x++)
                Describe(config.Grid[x, y], cells[y][x]);
        return config;
    }

    public void Dispose() => Game.Dispose();

    static void Describe(CellConfigData cell, char sign)
    {
        cell.Type = sign switch { 'o' => CellType.Passable, '#' => CellType.Impassable, 'v' => CellType.Faucet, _ => CellType.Normal };
        if ("^<>".IndexOf(sign) is >= 0 and var direction)
            cell.SetLayerData(Layer.Gravity, new() { Element = ElementType.Gravitation, Gravity = (GravityDirection)(direction + 1) });
    }
}
