using Loc.Core.GridWorks.Testing;

namespace Loc.Commands.Explosions;

/// <summary>
/// Finds what keeps drop-down pieces from falling out: a blocker on one, then blockers below the first of a path, then pieces there.
/// </summary>
sealed class DropDownTargets(Location loc)
{
    readonly List<Point> simples = [], blockers = [], dropDownBlockers = [];
    readonly List<Point> pathSimples = [], pathBlockers = [];

    public static Point? Find(Location loc) => new DropDownTargets(loc).Find();

    Point? Find()
    {
        foreach (var component in loc.GridNavigation.Components) Look(component);
        return FlyExplossionExtentions.Draw(dropDownBlockers.Count > 0 ? dropDownBlockers : blockers.Count > 0 ? blockers : simples);
    }

    /// <summary>Goes up a path as far as its first drop-down piece. A path without one has nothing to free.</summary>
    void Look(GridNavigationComponent component)
    {
        pathSimples.Clear();
        pathBlockers.Clear();
        for (var i = 0; i < component.Points.Count; i++)
        {
            var point = component.Points[i];
            if (loc.Grid[point] is not { } element || TestExtentions.IsInvisible(loc.Grid, point) || loc.Model.ForbiddenPoints.Contains(point))
                continue;
            var isDropDown = ElementTypeMap.IsDropDown(element.Type);
            TryAddToBlockersOrSimple(point);
            if (loc.Grid[point.ToLayer(Layer.Blocker)] is { } cover && IsBlocker(cover)) (isDropDown ? dropDownBlockers : pathBlockers).Add(point);
            if (!isDropDown) continue;

            if (i == 0) AddDiagonals(point);
            simples.AddRange(pathSimples);
            blockers.AddRange(pathBlockers);
            return;
        }
    }

    void AddDiagonals(Point point)
    {
        var gravity = loc.GravityController[point];
        TryToAddDiagonalPoint(point + gravity.LeftDiagonal);
        TryToAddDiagonalPoint(point + gravity.RightDiagonal);
    }

    void TryToAddDiagonalPoint(Point diagonalPoint)
    {
        if (!loc.Grid.IsOnField(diagonalPoint) || loc.Model.ForbiddenPoints.Contains(diagonalPoint)) return;
        if (loc.GridNavigation.IsTopOrBlockedInComponent(diagonalPoint, true)) TryAddToBlockersOrSimple(diagonalPoint);
    }

    void TryAddToBlockersOrSimple(Point p)
    {
        if (loc.Grid[p] is not { } element || TestExtentions.IsInvisible(loc.Grid, p) || !FlyExplossionExtentions.IsEligible(loc.Grid, element))
            return;
        if (IsBlocker(element)) pathBlockers.Add(p);
        if (element.Type == ElementType.BaseSubordinate) AddWholeOf(p);
        else if (IsValidForHitElement(element.Type)) pathSimples.Add(p);
    }

    /// <summary>For one cell of a large piece: the piece itself.</summary>
    void AddWholeOf(Point part)
    {
        foreach (var point in loc.Grid.GetEnumerable(Layer.Match))
            if (loc.Grid[point] is { Coordinator: { } coordinator } whole && coordinator.ContainPoint(part) && IsBlocker(whole)
                && !pathBlockers.Contains(point))
                pathBlockers.Add(point);
    }

    static bool IsBlocker(Element element) => element.Kind is BlockerKind { IsTarget: true };

    static bool IsValidForHitElement(ElementType type) => !ElementTypeMap.IsStaticElement(type) && !ElementTypeMap.IsDropDown(type);
}
