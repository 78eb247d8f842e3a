namespace Loc.Core.GridWorks.Testing;

/// <summary>What can be done with a cell as it stands.</summary>
public static class TestExtentions
{
    /// <summary>A hidden cell: hole markers stand on its fore layer and in the place of its piece.</summary>
    public static bool IsInvisible(this LocationGrid grid, Point point) =>
        grid[point.X, point.Y, Layer.Fore] is { Type: ElementType.Empty } && grid[point.X, point.Y, Layer.Match] is { Type: ElementType.Empty };

    /// <summary>The piece could be swapped, were there another beside it.</summary>
    public static bool CanSwipe(this LocationGrid grid, Point point) => grid.Contains(point) && IsFree(grid, point);

    public static bool CanSwipe(this LocationGrid grid, Point from, Point to) =>
        grid.Contains(to) && IsFree(grid, from) && IsFree(grid, to) && !grid.IsEmpty(from) && !grid.IsEmpty(to);

    static bool IsFree(LocationGrid grid, Point point) =>
        grid[point.X, point.Y, Layer.Blocker] == null && grid[point]?.Input is { swipeEnabled: true };
}
