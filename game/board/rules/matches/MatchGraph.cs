/*
 * Links the board's cells of one colour and hands each linked group on as a MatchComponent.
 * FillGraph reads colours and faucets, counts the runs of each cell in four directions, and sets
 * the links in edges from these lengths and from the squares; GetComponents then walks the links.
 * FillGraph must run first, and again after the board changes, since the arrays hold only the last
 * reading. The MatchPointData are made once and reused, so components of an earlier fill see their
 * lengths change.
 */
namespace Loc.Core.Matching;

/// <summary>
/// The board as a graph: cells of one colour are linked where they form a line of three or more, or a square.
/// One graph serves a whole level; it is filled anew for every search.
/// </summary>
public sealed class MatchGraph
{
    readonly LocationGrid grid;
    /// <summary>
    /// The arrays are sized once from these, so a different grid needs a graph of its own, which
    /// Matcher makes.
    /// </summary>
    readonly int sizeX, sizeY;
    readonly MatchPointData[,] matchPoints;
    readonly ColorMap colors = new();
    readonly bool[,] isFaucet, visited;
    /// <summary>
    /// One bit for each direction in which the cell is linked, placed by the enum's value: right 1,
    /// left 2, up 4, down 8. Zero means no link.
    /// </summary>
    readonly int[,] edges;
    readonly List<MatchPointData> found = [];

    public MatchGraph(LocationGrid grid)
    {
        (this.grid, sizeX, sizeY) = (grid, grid.SizeX, grid.SizeY);
        matchPoints = new MatchPointData[sizeX, sizeY];
        edges = new int[sizeX, sizeY];
        (isFaucet, visited) = (new bool[sizeX, sizeY], new bool[sizeX, sizeY]);
        for (var x = 0; x < sizeX; x++)
            for (var y = 0; y < sizeY; y++) matchPoints[x, y] = new(new(x, y));
    }

    /// <summary>Some cells are linked, so at least one match stands on the board.</summary>
    public bool HasMatches { get; private set; }

    public void FillGraph()
    {
        HasMatches = false;
        colors.Read(grid);
        for (var x = 0; x < sizeX; x++)
            for (var y = 0; y < sizeY; y++) isFaucet[x, y] = grid[x, y, Layer.Back] is { Type: ElementType.Faucet };
        CountRowLengths();
        SetConnections();
    }

    /// <summary>The groups of more than two linked cells, in the order of their first cell, column by column.</summary>
    public List<MatchComponent> GetComponents(FiguresConfig figures)
    {
        var components = new List<MatchComponent>();
        if (!HasMatches) return components;
        Array.Clear(visited);
        for (var x = 0; x < sizeX; x++)
            for (var y = 0; y < sizeY; y++)
            {
                // A cell without links belongs to no group, even beside one of its colour; a
                // visited cell has already been gathered from an earlier start.
                if (edges[x, y] == 0 || visited[x, y]) continue;
                found.Clear();
                AddPointsForComponentAt(x, y);
                if (found.Count > 2) components.Add(new(found, figures));
            }
        return components;
    }

    /// <summary>
    /// Left and down read the cell before, so they go with rising x and y. Right and up need the
    /// opposite order, or they would build on lengths from the last fill.
    /// </summary>
    void CountRowLengths()
    {
        for (var x = 0; x < sizeX; x++)
            for (var y = 0; y < sizeY; y++)
            {
                CountRowLen(x, y, MatchDirections.Left);
                CountRowLen(x, y, MatchDirections.Down);
            }
        for (var x = sizeX - 1; x >= 0; x--)
            for (var y = sizeY - 1; y >= 0; y--)
            {
                CountRowLen(x, y, MatchDirections.Right);
                CountRowLen(x, y, MatchDirections.Up);
            }
    }

    /// <summary>Each length builds on that of the next cell, which has been counted before. No run goes on into a faucet.</summary>
    void CountRowLen(int x, int y, MatchDirections direction)
    {
        var step = MatchPointData.GetDirection(direction);
        var (nextX, nextY) = (x + step.X, y + step.Y);
        // Exist comes first because isFaucet has no rim. Without the test for None, holes side by
        // side would form a run. Only the cell entered is tested for a faucet, not the one left. A
        // row of colours 2, 2, 2, 5 gets right lengths 2, 1, 0, 0 and left lengths 0, 1, 2, 0.
        var goesOn = Exist(nextX, nextY) && colors[x, y] != ColorMap.None && colors[x, y] == colors[nextX, nextY] && !isFaucet[nextX, nextY];
        matchPoints[x, y].SetRow(direction, goesOn ? matchPoints[nextX, nextY].GetRow(direction) + 1 : 0);
    }

    void SetConnections()
    {
        Array.Clear(edges);
        for (var x = 0; x < sizeX; x++)
            for (var y = 0; y < sizeY; y++)
            {
                var data = matchPoints[x, y];
                if (data.HorizontalLength >= 3)
                {
                    ConnectRun(data, MatchDirections.Right);
                    ConnectRun(data, MatchDirections.Left);
                }
                if (data.VerticalLength >= 3)
                {
                    ConnectRun(data, MatchDirections.Up);
                    ConnectRun(data, MatchDirections.Down);
                }
                SetSquareConnections(x, y);
            }
    }

    /// <summary>
    /// A length above 0 means that the next cell exists, so AddConnection stays within the array.
    /// </summary>
    void ConnectRun(MatchPointData data, MatchDirections direction)
    {
        if (data.GetRow(direction) > 0) AddConnection(data.Point.X, data.Point.Y, direction);
    }

    /// <summary>
    /// The given cell is the corner with the smallest x and y. Four links go round the ring, so a
    /// square holds together although its runs may be only 2 long, too short for ConnectRun.
    /// </summary>
    void SetSquareConnections(int x, int y)
    {
        var color = colors[x, y];
        if (color == ColorMap.None || x == sizeX - 1 || y == sizeY - 1) return;
        if (colors[x + 1, y] != color || colors[x, y + 1] != color || colors[x + 1, y + 1] != color) return;
        AddConnection(x, y, MatchDirections.Right);
        AddConnection(x + 1, y, MatchDirections.Up);
        AddConnection(x + 1, y + 1, MatchDirections.Left);
        AddConnection(x, y + 1, MatchDirections.Down);
    }

    /// <summary>
    /// Stores the link at both ends, so that a walk can go either way. Flipping the lowest bit
    /// gives the way back: up is 2, so this cell gets 4, and the one above gets 8 because 2 ^ 1 is
    /// 3. Setting a link again changes nothing.
    /// </summary>
    void AddConnection(int x, int y, MatchDirections direction)
    {
        HasMatches = true;
        var step = MatchPointData.GetDirection(direction);
        edges[x, y] |= 1 << (int)direction;
        edges[x + step.X, y + step.Y] |= 1 << ((int)direction ^ 1);
    }

    /// <summary>
    /// Walks the links depth first. The order in which cells are reached is the order in which
    /// MatchComponent tries them.
    /// </summary>
    void AddPointsForComponentAt(int x, int y)
    {
        if (visited[x, y]) return;
        // The mark is set before the walk goes on, or two linked cells would call each other
        // without end.
        visited[x, y] = true;
        found.Add(matchPoints[x, y]);
        for (var direction = MatchDirections.Right; direction <= MatchDirections.Down; direction++)
        {
            if ((edges[x, y] & 1 << (int)direction) == 0) continue;
            var step = MatchPointData.GetDirection(direction);
            AddPointsForComponentAt(x + step.X, y + step.Y);
        }
    }

    bool Exist(int x, int y) => x >= 0 && y >= 0 && x < sizeX && y < sizeY;
}
