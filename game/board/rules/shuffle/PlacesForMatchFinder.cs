/*
 * Lists the places where Shuffler can prepare a move. Each cell of the board is tried as the start
 * of a vertical and a horizontal line; a cell that is to be shuffled counts as free, and any other
 * must already fit by its colour. Shuffler then leaves a gap in such a place and puts the missing
 * piece on a side cell next to it.
 */
namespace Loc.Core.Matching;

/// <summary>Finds every place of the board where a line of three can be built out of the pieces that are shuffled.</summary>
public sealed class PlacesForMatchFinder(LocationGrid grid, IReadOnlyCollection<Point> availableShufflePoints)
{
    static readonly Point[] verticalPattern = [new(0, 0), new(0, 1), new(0, 2)];
    static readonly Point[] horizontalPattern = [new(0, 0), new(1, 0), new(2, 0)];

    internal static IReadOnlyList<Point> SidePointsPattern { get; } =
        [new(1, 0), new(-1, 0), new(0, -1), new(0, 1)];

    readonly HashSet<Point> available = [.. availableShufflePoints];

    public List<PalaceForMatch> GetPlacesForBuildMatch()
    {
        var places = new List<PalaceForMatch>();
        for (var x = 0; x < grid.SizeX; x++)
            for (var y = 0; y < grid.SizeY; y++) places.AddRange(TryConstructThreeInRow(new(x, y)));
        return places;
    }

    public IEnumerable<PalaceForMatch> TryConstructThreeInRow(Point start)
    {
        if (TryApplyPattern(verticalPattern, start) is { } vertical) yield return vertical;
        if (TryApplyPattern(horizontalPattern, start) is { } horizontal) yield return horizontal;
    }

    /// <summary>A cell that is not shuffled must already hold a piece of the line's colour; otherwise there is no place here.</summary>
    public PalaceForMatch? TryApplyPattern(IReadOnlyList<Point> pattern, Point start)
    {
        var place = new PalaceForMatch();
        foreach (var offset in pattern)
        {
            var cell = start + offset;
            if (available.Contains(cell))
            {
                place.PointsForElements.Add(cell);
                continue;
            }
            // Off the board GetColor gives -1, so lines that run over the edge drop out here.
            // Fixed cells of colours 3 and 4 give null; 3 and 3 leave Color at 3.
            var color = grid.GetColor(cell);
            if (color < 0 || place.Color != PalaceForMatch.AnyColor && place.Color != color) return null;
            place.Color = color;
        }
        // Three fixed cells leave nothing to lay.
        if (place.PointsForElements.Count == 0) return null;
        // The line's own cells are no source for a swap into it. A cell off a straight line
        // touches only one of its cells, so none is added twice; three free cells with free cells
        // all round give eight side cells.
        foreach (var cell in place.PointsForElements)
            foreach (var offset in SidePointsPattern)
                if (available.Contains(cell + offset) && !IsOnPattern(pattern, start, cell + offset)) place.SidePoints.Add(cell + offset);
        return place;
    }

    static bool IsOnPattern(IReadOnlyList<Point> pattern, Point start, Point point)
    {
        foreach (var offset in pattern)
            if (start + offset == point) return true;
        return false;
    }
}
