namespace Loc.View;

/// <summary>The order in which the board is drawn: each layer owns nine numbers, its pieces rest on the middle one.</summary>
public static class SortingHelper
{
    const int OrdersInLayer = 5;
    const int MaxOffset = 4;

    public static int GetSortingOrder(Layer layer, int offset) => (int)layer * OrdersInLayer + Math.Clamp(offset, -MaxOffset, MaxOffset);
}
