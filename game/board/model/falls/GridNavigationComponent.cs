namespace Loc.Core.GridWorks;

/// <summary>
/// One fall path: the cells where pieces come to rest, from the bottom up, with the passable cells that they cross on their
/// way into each, and the place above the top where new pieces appear.
/// </summary>
public sealed class GridNavigationComponent
{
    static readonly List<Point> None = [];

    readonly List<List<Point>> passablePoints = [];
    Point? spawnPoint;

    public List<Point> Points { get; } = [];

    public bool CanSpawn => spawnPoint != null;

    public Point SpawnPoint => spawnPoint!.Value;

    public void Add(Point point) => AddWithPassablePart(point, None);

    public void AddWithPassablePart(Point point, List<Point> passable)
    {
        Points.Add(point);
        passablePoints.Add(passable);
    }

    /// <summary>The cells that are crossed on the way into a stop, in the order of travel.</summary>
    public List<Point> GetPassablePoints(int index) => passablePoints[index];

    /// <summary>The path cell by cell from the bottom up, passable cells included.</summary>
    public List<Point> GetAllPoints()
    {
        var all = new List<Point>(Points.Count);
        for (var i = 0; i < Points.Count; i++)
        {
            all.Add(Points[i]);
            for (var j = passablePoints[i].Count - 1; j >= 0; j--) all.Add(passablePoints[i][j]);
        }
        return all;
    }

    public void SetSpawnPoint(Point point) => spawnPoint = point;

    /// <summary>The stops that a new piece passes on its way down to a stop, that one included; none where nothing spawns.</summary>
    public List<Point> GetPointsFromSpawnTo(int index)
    {
        if (spawnPoint is not { } spawn) return [];
        var way = new List<Point>(Points.Count - index + 1) { spawn };
        for (var i = Points.Count - 1; i >= index; i--) way.Add(Points[i]);
        return way;
    }

    public override string ToString() =>
        $"[GridNaviComponent: Points={string.Join(" ||| ", Points.Select(Describe))}, SpawnPoint={spawnPoint}]";

    string Describe(Point point, int index) =>
        passablePoints[index].Count == 0 ? $"{point}" : $"{point}  p:{string.Join(",", passablePoints[index])}";
}
