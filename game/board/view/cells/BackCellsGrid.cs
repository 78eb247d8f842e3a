/*
 * Builds one ground tile per field cell, then decorates tiles already in the list with corner
 * blossoms and way arrows, so laying must finish first.
 */
namespace Loc.View;

/// <summary>The ground of the board, tile by tile.</summary>
public sealed class BackCellsGrid : LocContext
{
    public List<CellBackCellView> Cells { get; } = [];

    /// <summary>Lays a tile under every cell that is no hole.</summary>
    public void Lay()
    {
        for (var x = 0; x < Loc.Grid.SizeX; x++)
            for (var y = 0; y < Loc.Grid.SizeY; y++)
                if (new Point(x, y, Layer.SecondBack) is var point && Loc.Grid.IsOnField(point)) Lay(point);
        // Max throws on an empty list, so a board without tiles stops here.
        if (Cells.Count == 0) return;
        var top = Cells.Max(static tile => tile.Point.Y);
        // Tiles were added column by column with x rising, so the first one in the top row is its
        // leftmost and the last its rightmost.
        Cells.Find(tile => tile.Point.Y == top)!.Bloom(isRight: false);
        Cells.FindLast(tile => tile.Point.Y == top)!.Bloom(isRight: true);
        foreach (var sign in WaySign.Of(Cells.Select(static tile => tile.Point).ToHashSet(), point => Loc.GravityController[point]))
            Cells.Find(tile => tile.Point == sign.Cell)!.ShowWay(sign);
    }

    void Lay(Point point)
    {
        var tile = new SceneObject("Ground", Loc.View.ElementsPool.Container).Add<CellBackCellView>();
        tile.Show(point);
        Cells.Add(tile);
    }
}
