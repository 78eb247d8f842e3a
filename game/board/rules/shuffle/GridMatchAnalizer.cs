namespace Loc.Core.Matching;

public static class GridMatchAnalizer
{
    const int EnoughForMatch = 3;

    /// <summary>Whether some colour still has enough movable pieces for a line: only then are more moves worth offering.</summary>
    public static bool HasElementsForMatch(LocationGrid grid)
    {
        Span<int> counts = stackalloc int[ColorsConfigData.Count];
        foreach (var point in grid.GetEnumerable(Layer.Match))
            if (Shuffler.IsValidForShuffle(point, grid) && grid[point]!.Colorizer is { Color: >= 0 and < ColorsConfigData.Count } colorizer)
                if (++counts[colorizer.Color] == EnoughForMatch) return true;
        return false;
    }
}
