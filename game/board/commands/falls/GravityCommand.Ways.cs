namespace Loc.Commands;

/// <summary>The way of each piece that moves, on the schedule of this fall.</summary>
public sealed partial class GravityCommand
{
    /// <summary>Falling pieces are drawn a little thinner and longer.</summary>
    static readonly Vector2 PASSABLE_SCALE_MULT = new(.98f, 1.07f);

    readonly Dictionary<ETweener, MoveWay> changedTweeners = [];
    bool changedInThisCycle;

    void AddStartMovePoint(ETweener tweener, Point start, int startTime)
    {
        if (!changedTweeners.ContainsKey(tweener)) AddChangedTweener(tweener, new(start, startTime, PASSABLE_SCALE_MULT));
    }

    /// <summary>A step begins when both cells are free; the longer a piece moves, the faster it gets.</summary>
    void AddMove(ETweener tweener, Point from, Point to, List<Point> passable)
    {
        var way = changedTweeners[tweener];
        var isOnBoard = TimeTable.Exist(from);
        var departure = Math.Max(isOnBoard ? TimeTable[from] : 0, TimeTable[to]);
        var arrival = departure + GetDuration(way.Count - 1, from, to, passable.Count);
        if (isOnBoard) TimeTable.UpdateTime(from, departure);
        TimeTable.UpdateTime(to, arrival);

        var start = new MovePoint(from, departure, PASSABLE_SCALE_MULT);
        if (!way.Contains(start)) AddChangedTweener(tweener, start);
        for (var i = 0; i < passable.Count; i++)
            AddChangedTweener(tweener, new(passable[i], departure + GridTimeTable.TICKS_IN_FAST_MOVE * i, PASSABLE_SCALE_MULT));
        AddChangedTweener(tweener, new(to, arrival, PASSABLE_SCALE_MULT));
    }

    static int GetDuration(int move, Point from, Point to, int passableCount)
    {
        if (passableCount > 0) return GridTimeTable.TICKS_IN_FAST_MOVE * passableCount;
        return from.X != to.X && from.Y != to.Y ? GridTimeTable.GetTicksInDiagonalMove(move) : GridTimeTable.GetTicksInMove(move);
    }

    void AddChangedTweener(ETweener tweener, MovePoint point)
    {
        changedInThisCycle = true;
        if (!changedTweeners.TryGetValue(tweener, out var way)) changedTweeners[tweener] = way = new();
        way.Add(point);
    }

    void AnimatePositions()
    {
        foreach (var (tweener, way) in changedTweeners)
            if (simulation) tweener.ApplyPosition();
            else tweener.AddWay(way);
        changedTweeners.Clear();
    }
}
