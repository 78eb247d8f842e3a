namespace Loc.Core.Matching;

public static partial class MatchExtentions
{
    /// <summary>The colour with which a piece takes part in matches, or -1.</summary>
    public static int GetColor(this LocationGrid grid, Point point) =>
        grid.Exist(point) && grid[point]?.Colorizer is { takePartInMatch: true } colorizer ? colorizer.Color : -1;
}
