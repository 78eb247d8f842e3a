namespace Loc.Core.GridWorks;

/// <summary>
/// Lays the fall paths of a level. Works in the description's coordinates, where rows count from the top,
/// and turns the finished paths into the board's.
/// </summary>
public sealed class NavigationExtensions
{
    readonly LevelConfigData config;
    readonly GridConfigData grid;
    readonly List<GridNavigationComponent> components = [];

    /// <summary>The number of the path that a cell belongs to, counted from 1; 0 while it has none.</summary>
    readonly Base2DGrid<int> componentsMap;
    readonly List<Point> chain = [];

    NavigationExtensions(LevelConfigData config)
    {
        (this.config, grid) = (config, config.Grid);
        componentsMap = new(new Point(grid.SizeX, grid.SizeY));
    }

    public static GridNavigation GetGridNavigation(LevelConfigData config) => new NavigationExtensions(config).Build();

    GridNavigation Build()
    {
        foreach (var point in grid.GetPoints())
            if (IsOpen(point)) AddCellToComponents(point);
        SetOutsideSpawnPoints();
        SetFaucetsAsSpawnPoints();
        return new(components.ConvertAll(Finish));
    }

    bool IsOpen(Point point) => grid.Exist(point) && grid[point].Type is CellType.Normal or CellType.Passable;

    /// <summary>
    /// Follows the fall from a cell down to one that has a path, or to the end of the way, and joins all cells passed to that path.
    /// Falls that lead in a circle end where the circle closes.
    /// </summary>
    void AddCellToComponents(Point point)
    {
        chain.Clear();
        for (; IsOpen(point) && componentsMap[point] == 0; point += config.GetGravity(point))
        {
            componentsMap[point] = -1;
            chain.Add(point);
        }
        var number = IsOpen(point) ? componentsMap[point] : 0;
        if (number <= 0 && chain.Count > 0)
        {
            components.Add(new());
            number = components.Count;
        }
        for (var i = chain.Count - 1; i >= 0; i--)
        {
            componentsMap[chain[i]] = number;
            components[number - 1].Add(chain[i]);
        }
    }

    void SetOutsideSpawnPoints()
    {
        foreach (var component in components)
        {
            var top = component.Points[^1];
            var above = top - config.GetGravity(top);
            if (!grid.Exist(above)) component.SetSpawnPoint(above);
        }
    }

    void SetFaucetsAsSpawnPoints()
    {
        foreach (var point in grid.GetPoints())
            if (grid[point].Type == CellType.Faucet && point + config.GetGravity(point) is var below)
                components.Find(component => !component.CanSpawn && component.Points[^1] == below)?.SetSpawnPoint(point);
    }

    /// <summary>Takes the passable cells out of the stops, and turns everything into board coordinates.</summary>
    GridNavigationComponent Finish(GridNavigationComponent raw)
    {
        var finished = new GridNavigationComponent();
        if (raw.CanSpawn) finished.SetSpawnPoint(grid.ConvertToGamePos(raw.SpawnPoint));
        for (var i = 0; i < raw.Points.Count;)
        {
            var stop = raw.Points[i++];
            var passable = new List<Point>();
            for (; i < raw.Points.Count && grid[raw.Points[i]].Type == CellType.Passable; i++)
                passable.Insert(0, grid.ConvertToGamePos(raw.Points[i]));
            finished.AddWithPassablePart(grid.ConvertToGamePos(stop), passable);
        }
        return finished;
    }
}
