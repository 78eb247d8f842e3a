namespace Loc.Commands.Builders;

/// <summary>Gives a level with drop-down pieces but no basket one at the end of each fall that leaves the board.</summary>
static class DefaultBaskets
{
    public static void Fix(GridConfigData grid, LevelConfigData level)
    {
        if (HasBasket(grid) || !HasDropDown(grid, level)) return;
        foreach (var cell in grid.GetPoints())
        {
            var gravity = grid.GetGravity(cell, level.GravityDirection);
            if (IsLast(grid, cell, gravity)) AddBasket(grid, cell, Back(gravity));
        }
    }

    static bool HasBasket(GridConfigData grid) =>
        grid.Cells.Exists(static cell =>
            cell.Layers.Any(static entry => PieceTable.Of(entry.Value.Element) is BasketKind kind && kind.Layer == entry.Key));

    static bool HasDropDown(GridConfigData grid, LevelConfigData level) =>
        grid.Cells.Exists(static cell => cell.GetLayerData(Layer.Match) is { } data && ElementTypeMap.IsDropDown(data.Element))
        || level.SpawnTypes.TryMargeWithDefaultList().Exists(static spawn => spawn.IsActive && ElementTypeMap.IsDropDown(spawn.Type));

    /// <summary>Rows count from the top here.</summary>
    static bool IsLast(GridConfigData grid, Point cell, GravityDirection gravity) => gravity switch
    {
        GravityDirection.Up => cell.Y == 0,
        GravityDirection.Right => cell.X == grid.SizeX - 1,
        GravityDirection.Left => cell.X == 0,
        _ => cell.Y == grid.SizeY - 1,
    };

    static Point Back(GravityDirection gravity) => gravity switch
    {
        GravityDirection.Up => new(0, 1),
        GravityDirection.Right => new(-1, 0),
        GravityDirection.Left => new(1, 0),
        _ => new(0, -1),
    };

    /// <summary>Where the edge is a hole, the basket stands on the last cell before it.</summary>
    static void AddBasket(GridConfigData grid, Point cell, Point back)
    {
        while (grid.Exist(cell) && grid[cell].Type != CellType.Normal) cell += back;
        if (grid.Exist(cell)) grid[cell].SetLayerData(Layer.Fore, new() { Element = ElementType.DropDownColumnBasket });
    }
}
