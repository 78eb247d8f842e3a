namespace Loc.Core.Matching;

public static class GridExtentions
{
    /// <summary>Lets the pieces of two cells change places; either cell may be empty.</summary>
    public static void Exchange(this LocationGrid grid, Point one, Point other)
    {
        var (first, second) = (grid[one], grid[other]);
        grid[one] = null;
        grid[other] = null;
        grid[one] = second;
        grid[other] = first;
    }

    /// <summary>False when a form has a neighbour of its colour, with which it would react at once.</summary>
    public static bool IsStable(this LocationGrid grid)
    {
        foreach (var form in grid.GetAllElementsOfType(ElementType.Form))
            foreach (var neighbour in grid.GetNeighbours(form.Point))
                if (neighbour.Colorizer is { } colorizer && colorizer.Color == form.Colorizer?.Color) return false;
        return true;
    }
}
