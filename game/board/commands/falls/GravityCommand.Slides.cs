namespace Loc.Commands;

/// <summary>Diagonal slides into cells that nothing can fill from above.</summary>
public sealed partial class GravityCommand
{
    static readonly Point[] diagonals = [new(1, 1), new(1, -1), new(-1, 1), new(-1, -1)];

    readonly HashSet<Element> movedAside = [];

    /// <summary>After the first slide everything falls anew for each path, and the sides take turns.</summary>
    void DownStairsElements()
    {
        movedAside.Clear();
        var (grid, order) = (Loc.Grid, Host.One<SlideOrder>());
        var hasChanged = false;
        foreach (var path in Loc.GridNavigation.Components)
        {
            for (var i = path.Points.Count - 1; i >= 0; i--)
            {
                if (grid[path.Points[i]] != null || !SlideInto(path.Points[i], order.UsualDownstairsDirection)) continue;
                hasChanged = true;
                break;
            }
            if (!hasChanged) continue;
            FallElements();
            order.Flip();
        }
        if (hasChanged) order.Flip();
    }

    bool SlideInto(Point point, bool usualOrder)
    {
        var isBlocked = Loc.GridNavigation.IsTopOrBlockedInComponent(point, true);
        var gravity = Loc.GravityController[point];
        var (left, right) = (point + gravity.LeftDiagonal, point + gravity.RightDiagonal);
        for (var i = 0; i < diagonals.Length; i++)
        {
            var from = point + diagonals[usualOrder ? i : diagonals.Length - 1 - i];
            if (from == left || from == right || !Loc.Grid.IsOnField(from) || Loc.Grid[from] is not { Graviton: { } graviton } element) continue;
            if (!isBlocked && !Loc.GridNavigation.IsTopOrBlockedInComponent(from, false) || movedAside.Contains(element)) continue;
            if (!graviton.DownStairs(point, changedTweeners.GetValueOrDefault(element.Tweener))) continue;
            AddStartMovePoint(element.Tweener, from, TimeTable[from]);
            AddMove(element.Tweener, from, point, []);
            movedAside.Add(element);
            return true;
        }
        return false;
    }
}
