namespace Loc.Core.Matching;

/// <summary>Which colours a piece must not get, so that a new board begins without a match.</summary>
public static partial class MatchExtentions
{
    /// <summary>For each figure the other cells that it would need.</summary>
    static readonly Point[][] AbstractFigures =
    [
        [new(0, 1), new(0, 2)],
        [new(0, -1), new(0, -2)],
        [new(1, 0), new(2, 0)],
        [new(-1, 0), new(-2, 0)],
        [new(-1, 0), new(1, 0)],
        [new(0, -1), new(0, 1)],
        [new(-1, 0), new(-1, -1), new(0, -1)],
        [new(-1, 0), new(-1, 1), new(0, 1)],
        [new(1, 0), new(1, -1), new(0, -1)],
        [new(1, 0), new(1, 1), new(0, 1)],
    ];

    /// <summary>The colours that would complete a figure here, and those of the forms beside the cell.</summary>
    public static List<int> GetColorsNotMatch(this LocationGrid grid, Point point)
    {
        var colors = new List<int>();
        foreach (var figure in AbstractFigures)
            if (grid.CheckFigureSameColor(point, figure, out var color) && !colors.Contains(color)) colors.Add(color);
        foreach (var color in grid.GetNeighbourColors(point, static type => type == ElementType.Form))
            if (!colors.Contains(color)) colors.Add(color);
        return colors;
    }

    public static List<int> GetNeighbourNotFormColors(this LocationGrid grid, Point point) =>
        grid.GetNeighbourColors(point, static type => type != ElementType.Form);

    public static List<int> GetNeighbourColors(this LocationGrid grid, Point point, Func<ElementType, bool> typeCondition)
    {
        var colors = new List<int>();
        foreach (var direction in DirectionsConfig.Directions)
            if (grid.Exist(point + direction) && grid[point + direction] is { Colorizer.Color: var color } element)
                if (typeCondition(element.Type) && !colors.Contains(color)) colors.Add(color);
        return colors;
    }

    static bool CheckFigureSameColor(this LocationGrid grid, Point point, Point[] figure, out int color)
    {
        color = grid.GetColor(point + figure[0]);
        if (color < 0) return false;
        foreach (var offset in figure)
            if (grid.GetColor(point + offset) != color) return false;
        return true;
    }
}
