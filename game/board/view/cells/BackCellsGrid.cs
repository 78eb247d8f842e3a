namespace Loc.View;

/// <summary>The ground of the board, tile by tile.</summary>
public sealed class BackCellsGrid
{
    public List<CellBackCellView> Cells { get; } = [];

    public void Add(CellBackCellView tile) => Cells.Add(tile);
}
