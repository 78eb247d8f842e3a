using Loc.Bot;
using Loc.Core.GridWorks.Testing;

namespace Tests;

/// <summary>
/// A small level that a test plays without a screen. Columns are counted from the left and rows from the bottom.
/// As long as a test does not ask for new sweets, none fall in, so that every board can be told in advance.
/// </summary>
public sealed class PlayedBoard : IDisposable
{
    readonly TestHost test;
    readonly int sizeX, sizeY;

    PlayedBoard(TestHost test, int sizeX, int sizeY) => (this.test, this.sizeX, this.sizeY) = (test, sizeX, sizeY);

    public TestHost Test => test;
    public Location Level => Location.Current!;
    public LocProgress Progress => Level.Model.Progress;

    public Element? this[int x, int y, Layer layer = Layer.Match] => Level.Grid[x, y, layer];

    /// <summary>Builds the drawn board; see <see cref="BoardDrawing"/> for the signs.</summary>
    /// <param name="change">Changes the description before the level is built: its goals, moves, colours or gravity.</param>
    /// <param name="refill">New sweets fall in from above.</param>
    public static PlayedBoard From(string drawing, Action<LevelConfigData>? change = null, bool refill = false, int seed = 1)
    {
        var words = BoardDrawing.Words(drawing);
        var config = new LevelConfigData();
        Draw(config.Grid, words, refill);
        change?.Invoke(config);
        return From(config, words[0].Length, words.Length, seed);
    }

    /// <summary>A board of sweets in random colours, without a match.</summary>
    public static PlayedBoard Random(int sizeX, int sizeY, int seed)
    {
        var config = new LevelConfigData();
        config.SetSize(sizeX, sizeY);
        return From(config, sizeX, sizeY, seed);
    }

    static PlayedBoard From(LevelConfigData config, int sizeX, int sizeY, int seed)
    {
        var test = new TestHost(seed);
        var board = new PlayedBoard(test, sizeX, sizeY);
        if (config.Goals.Tasks.Count == 0) config.Goals.Tasks.Add(new() { Element = ElementType.SuperBomb, Count = 1 });
        Assert.True(LevelStart.Build(config, simulation: true) != null, string.Join('\n', test.Log));
        board.Settle();
        return board;
    }

    /// <summary>Drags the piece of one cell to a neighbouring one, and waits until all is still.</summary>
    public PlayedBoard Swipe((int X, int Y) from, (int X, int Y) to)
    {
        var (start, end) = (new Point(from.X, from.Y), new Point(to.X, to.Y));
        Assert.True(TestExtentions.CanSwipe(Level.Grid, start, end), $"The piece at {from} can't be moved to {to}.");
        return Run(new SwipeCommand(start, end - start));
    }

    /// <summary>Runs a command as if the game had queued it, and waits until all is still.</summary>
    public PlayedBoard Run(ICommand command, StepQueuePriority priority = StepQueuePriority.Automatch)
    {
        Level.Queue.Add(command, priority);
        return Settle();
    }

    /// <summary>Hits a cell as a bomb beside it would.</summary>
    public PlayedBoard Hit(int x, int y, ElementType origin = ElementType.AreaBomb)
    {
        Level.Grid.Hit(new(x, y), origin, HitType.Dirrect);
        return Run(new GravityCommand());
    }

    /// <summary>Waits until nothing moves and nothing is left to do.</summary>
    public PlayedBoard Settle()
    {
        test.Steps(2);
        test.Until(() => !Level.Queue.IsQueueBusy() && Level.View.MovingElements.Count == 0, seconds: 60);
        return this;
    }

    public void ShouldShow(string drawing)
    {
        Assert.DoesNotContain(test.Log, entry => entry.Kind is LogKind.Exception or LogKind.Error);
        var expected = BoardDrawing.Words(drawing);
        var shown = Rows();
        var isSame = expected.Length == shown.Length && expected.Zip(shown).All(rows =>
            rows.First.Length == rows.Second.Length && rows.First.Zip(rows.Second).All(cell => cell.First == "?" || cell.First == cell.Second));
        Assert.True(isSame, $"The board shows\n{BoardDrawing.Align(shown)}and not\n{BoardDrawing.Align(expected)}");
    }

    public override string ToString() => BoardDrawing.Align(Rows());

    public void Dispose() => test.Dispose();

    string[][] Rows() =>
    [
        .. Enumerable.Range(0, sizeY).Select(row =>
            Enumerable.Range(0, sizeX).Select(x => BoardDrawing.WriteCell(Level.Grid, x, sizeY - 1 - row)).ToArray()),
    ];

    /// <summary>
    /// Without new sweets rows of holes lie over the board, and far up in the corner four sweets always leave a move,
    /// so that the game never shuffles what the test looks at.
    /// </summary>
    static void Draw(GridConfigData grid, string[][] words, bool refill)
    {
        const int Gap = 3;
        string[][] corner = [["t", "t", "b", "t"]];
        var (width, height) = (words[0].Length, words.Length);
        var extra = refill ? 0 : Gap;
        grid.SetSize(width + (refill ? 0 : Gap + corner[0].Length), height + extra);
        for (var x = 0; x < grid.SizeX; x++)
            for (var y = 0; y < grid.SizeY; y++)
                grid[x, y] = x < width && y >= extra ? BoardDrawing.ReadCell(words, x, y - extra) : new() { Type = CellType.Impassable };
        if (refill) return;
        for (var x = 0; x < corner[0].Length; x++) grid[width + Gap + x, 0] = BoardDrawing.ReadCell(corner, x, 0);
    }
}
