namespace Loc.Core.GridWorks;

/// <summary>All fall paths of a level. They are laid once, when it is built, and stay as they are while pieces move along them.</summary>
public sealed class GridNavigation : LocContext
{
    readonly Base2DGrid<GridNavigationPosition?> navigationPositions;

    public List<GridNavigationComponent> Components { get; }

    public GridNavigation(List<GridNavigationComponent> components)
    {
        Components = components;
        var size = Point.Zero;
        foreach (var component in components)
            foreach (var point in component.Points)
                size = new(Math.Max(size.X, point.X + 1), Math.Max(size.Y, point.Y + 1));
        navigationPositions = new(size);
        for (var i = 0; i < components.Count; i++)
            for (var j = 0; j < components[i].Points.Count; j++)
                navigationPositions[components[i].Points[j]] = new(i, j);
    }

    /// <summary>Null for a cell that lies on no fall path.</summary>
    public GridNavigationPosition? GetNaviPosition(Point point) => navigationPositions.Exist(point) ? navigationPositions[point] : null;

    /// <summary>Where a piece comes from into this cell; the cell itself when nothing leads into it.</summary>
    public Point FindPreviousPoint(Point point)
    {
        if (GetNaviPosition(point) is not { } at) return point;
        var component = Components[at.Component];
        if (at.Index + 1 < component.Points.Count) return component.Points[at.Index + 1];
        return component.CanSpawn ? component.SpawnPoint : point;
    }

    /// <summary>
    /// True when nothing falls straight into the cell: it is the top, lies below passable cells, or below a piece that stands fast.
    /// </summary>
    /// <param name="includingEmpty">An empty cell above counts as one from which something may still fall.</param>
    public bool IsTopOrBlockedInComponent(Point point, bool includingEmpty)
    {
        if (GetNaviPosition(point) is not { } at) return false;
        var component = Components[at.Component];
        if (at.Index == component.Points.Count - 1 || component.GetPassablePoints(at.Index).Count > 0) return true;
        return Loc.Grid[component.Points[at.Index + 1]] is { } above ? above.Graviton == null : !includingEmpty;
    }
}
