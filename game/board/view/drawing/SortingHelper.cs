namespace Loc.View;

/// <summary>
/// The order in which the board is drawn. An offset lays something under or over the pieces of a layer, but never past those of the next.
/// </summary>
public static class SortingHelper
{
    const int OrdersInLayer = 5;
    const int MaxOffset = 4;

    public static int GetSortingOrder(Layer layer, int offset) => (int)layer * OrdersInLayer + Math.Clamp(offset, -MaxOffset, MaxOffset);
}
