namespace Loc.Commands.Builders;

/// <summary>Gives a level with drop-down pieces but no basket one at the end of each fall that leaves the board.</summary>
static class DefaultBaskets
{
    public static void Fix(GridConfigData grid, LevelConfigData level)
    {
        if (HasBasket(grid) || !HasDropDown(grid, level)) return;
        for (var x = 0; x < grid.SizeX; x++)
            for (var y = 0; y < grid.SizeY; y++)
            {
                var gravity = grid.GetGravity(new(x, y), level.GravityDirection);
                if (IsLast(grid, x, y, gravity)) AddBasket(grid, new(x, y), Back(gravity));
            }
    }

    static bool HasBasket(GridConfigData grid) =>
        grid.Cells.Exists(static cell =>
            cell.Layers.Any(static entry => PieceTable.Of(entry.Value.Element) is BasketKind kind && kind.Layer == entry.Key));

    static bool HasDropDown(GridConfigData grid, LevelConfigData level) =>
        grid.Cells.Exists(static cell => cell.GetLayerData(Layer.Match) is { } data && ElementTypeMap.IsDropDown(data.Element))
        || level.SpawnTypes.TryMargeWithDefaultList().Exists(static spawn => spawn.IsActive && ElementTypeMap.IsDropDown(spawn.Type));

    /// <summary>Rows count from the top here.</summary>
    static bool IsLast(GridConfigData grid, int x, int y, GravityDirection gravity) => gravity switch
    {
        GravityDirection.Up => y == 0,
        GravityDirection.Right => x == grid.SizeX - 1,
        GravityDirection.Left => x == 0,
        _ => y == grid.SizeY - 1,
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
