using Loc.Core.GridWorks.Testing;

namespace Loc.Commands;

/// <summary>The pieces that may be turned into bombs as a gift.</summary>
static class PlainPieces
{
    /// <summary>So many free plain pieces of the board, by chance; fewer where there are not enough.</summary>
    public static List<Element> Draw(LocationGrid grid, int count, bool skipFixed)
    {
        var found = new List<Element>();
        foreach (var point in grid.GetEnumerable(Layer.Match))
            if (grid[point] is { Type: ElementType.Simple, Colorizer: { } colorizer } element && !(skipFixed && colorizer.IsFixedColor)
                && new GridCellTest(point).NotLocked().Test())
                found.Add(element);
        RandomUtils.RandomizeList(found);
        if (found.Count > count) found.RemoveRange(count, found.Count - count);
        return found;
    }
}
