namespace Loc.Commands.Explosions;

/// <summary>Where flying parts go: to what the open goals need, else to a blocker, else to any piece.</summary>
public static class FlyExplossionExtentions
{
    static readonly ElementType[] basketTypes = [ElementType.ElementsBasketBlocker, ElementType.BaseSubordinate];
    static readonly ElementType[] blockerTypes = Targets(static kind => kind is BlockerKind);
    static readonly ElementType[] simpleTypes = Targets(static kind => kind is not BlockerKind);

    /// <summary>The target of one part, which no other part chooses until it has arrived.</summary>
    public static Point? FindFlyTarget(LocationGrid grid, LocGoalsList goals)
    {
        Point? target = null;
        foreach (var goal in goals.GetRandomShuffledUnfinishedGoal())
            if ((target = GetGoalTarget(grid, goal)) != null) break;
        target ??= GetDefaultTarget(grid);
        if (target is { } cell) grid.Level.Model.ForbiddenPoints.Add(cell);
        return target;
    }

    /// <summary>The last resort: any cell that is no hole.</summary>
    public static Point? GetRandomCellTarget(LocationGrid grid, Point startPoint)
    {
        var (cells, forbidden) = (new List<Point>(), grid.Level.Model.ForbiddenPoints);
        foreach (var point in grid.GetEnumerable(Layer.Match))
            if (!forbidden.Contains(point)) cells.Add(point);
        if (cells.Count == 0)
            foreach (var point in grid.GetEnumerable(Layer.Match))
                if (!grid.IsEmpty(point) && point != startPoint) cells.Add(point);
        if (Draw(cells) is not { } target) return null;
        forbidden.Add(target);
        return target;
    }

    public static Point? GetDefaultTarget(LocationGrid grid) =>
        GetGoalTarget(grid, blockerTypes, [Layer.Match, Layer.Blocker]) ?? GetGoalTarget(grid, simpleTypes, [Layer.Match]);

    /// <summary>A free target among the pieces of some kinds that can take a hit.</summary>
    public static Point? GetGoalTarget(
        LocationGrid grid, ReadOnlySpan<ElementType> types, ReadOnlySpan<Layer> layers, Func<Element, bool>? condition = null)
    {
        var (candidates, forbidden) = (new List<Point>(), grid.Level.Model.ForbiddenPoints);
        foreach (var layer in layers)
            foreach (var point in grid.GetEnumerable(layer))
                if (grid[point] is { } element && IsOneOf(element.Type, types) && IsEligible(grid, element)
                    && !forbidden.Contains(point) && condition?.Invoke(element) != false)
                    candidates.Add(point);
        return Draw(candidates);
    }

    /// <summary>A piece that a hit would touch; one under a lock counts, since the lock takes the hit.</summary>
    internal static bool IsEligible(LocationGrid grid, Element element) =>
        element.Armor is { IsDestroyed: false, Hp: > 0 } armor
        && (!armor.IsLocked || element.Point.Layer != Layer.Blocker && grid[element.Point.ToLayer(Layer.Blocker)] != null);

    internal static Point? Draw(List<Point> points) => points.Count == 0 ? null : points[Host.Current.Random.Next(points.Count)];

    static Point? GetGoalTarget(LocationGrid grid, IGoal goal) => LocGoalsList.GetGoalType(goal) switch
    {
        ElementType.Simple => GetGoalTarget(grid, simpleTypes, [Layer.Match], element => element.Colorizer?.Color == ((RemoveSimpleGoal)goal).Color),
        ElementType.DropDown or ElementType.DropDownFloated => DropDownTargets.Find(grid.Level),
        ElementType.Lighter =>
            GetGoalTarget(grid, [ElementType.Lighter], [Layer.Match], static element => element.Armor is TriggerArmor { IsTriggered: false }),
        ElementType.ElementsBasketBlocker => GetGoalTarget(grid, basketTypes, [Layer.Match], IsBasket),
        ElementType.BackCollectable => GetBackCollectableGoalTarget(grid),
        var type => GetGoalTarget(grid, [type], [PieceTable.Of(type)?.Layer ?? Layer.Match]),
    };

    static ElementType[] Targets(Func<PieceKind, bool> isWanted) =>
        [.. PieceTable.All.Where(kind => kind.IsTarget && isWanted(kind)).Select(static kind => kind.Type)];

    static bool IsBasket(Element element) =>
        element.Type != ElementType.BaseSubordinate
        || element.Armor is SubordinateArmor armor && armor.GetCoordinateType() == ElementType.ElementsBasketBlocker;

    /// <summary>A cell where something still covers a treasure.</summary>
    static Point? GetBackCollectableGoalTarget(LocationGrid grid)
    {
        var cells = new List<Point>();
        foreach (var point in grid.GetEnumerable(Layer.SecondBack))
        {
            if (grid[point] is not { Type: ElementType.BackCollectable, Sizer: { } sizer }) continue;
            for (var x = 0; x < sizer.Size.X; x++)
                for (var y = 0; y < sizer.Size.Y; y++)
                {
                    var cell = new Point(point.X + x, point.Y - y, Layer.Back);
                    if (grid[cell] != null && !grid.Level.Model.ForbiddenPoints.Contains(cell)) cells.Add(cell);
                }
        }
        return Draw(cells);
    }

    static bool IsOneOf(ElementType type, ReadOnlySpan<ElementType> types) =>
        types.Contains(type) || type is ElementType.RowBomb or ElementType.ColumnBomb && types.Contains(ElementType.LinearBombs);
}
