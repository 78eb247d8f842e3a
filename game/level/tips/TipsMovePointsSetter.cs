/// <summary>Lets the player touch only those pieces that a tip is about.</summary>
static class TipsMovePointsSetter
{
    /// <summary>Pieces that are to be swapped can go nowhere but to each other; those that a booster is meant for can't be moved at all.</summary>
    public static void SetupMovePoints(LocationGrid grid, OneElementalTip tip)
    {
        var isMove = tip.MovingPoints.Count > 0;
        var points = isMove ? tip.MovingPoints : tip.AblePoints;
        if (points.Count == 0) return;
        foreach (var element in grid.GetAllElements())
            if (element.Input is { } input) (input.Enabled, input.movePoints) = (points.Contains(element.Point), isMove ? points : []);
    }

    public static void ReleaseGrid(LocationGrid grid)
    {
        foreach (var element in grid.GetAllElements())
            if (element.Input is { } input) (input.Enabled, input.movePoints) = (true, null);
    }
}
