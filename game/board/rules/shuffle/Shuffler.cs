using Loc.Core.GridWorks.Testing;

namespace Loc.Core.Matching;

/// <summary>
/// Rearranges the pieces of a board without a move. It first lays two thirds of a line and the missing piece beside the gap,
/// so that one move is certain, and fills the rest by chance until nothing goes off by itself.
/// </summary>
public sealed class Shuffler : LocContext
{
    const int SHUFFLE_TIMES = 10;

    static readonly ElementType[] validToShuffleElementTypes = [ElementType.Simple, ElementType.SpinShooter];

    LocationGrid Grid => Loc.Grid;

    /// <summary>True when the new arrangement can be played.</summary>
    public bool Shuffle()
    {
        var elements = SearchExtentions.FindElements(Grid, validToShuffleElementTypes, Layer.Match);
        elements.RemoveAll(element => !IsValidForShuffle(element.Point, Grid));
        var points = elements.ConvertAll(element => element.Point);
        var home = new List<Point>(points);
        var pieces = new List<Element>(elements);
        var colors = FillSameColorsList(elements);
        var places = new PlacesForMatchFinder(Grid, points).GetPlacesForBuildMatch();
        ArrayUtil.Shuffle(places);
        foreach (var place in places)
        {
            ArrayUtil.Shuffle(place.SidePoints);
            ArrayUtil.Shuffle(place.PointsForElements);
            foreach (var (color, sameColor) in colors)
                if (place.Color is PalaceForMatch.AnyColor || place.Color == color)
                    if (sameColor.Count >= place.PointsForElements.Count && TryApplyPattern(place, sameColor, elements, points)) return true;
        }
        if (MakeBadShuffle(elements, points)) return true;
        Put(pieces, home);
        return false;
    }

    /// <summary>Whether the piece of this cell takes part in a shuffle.</summary>
    public static bool IsValidForShuffle(Point point, LocationGrid grid) =>
        grid.IsOnField(point) && grid[point] is { } element && Array.IndexOf(validToShuffleElementTypes, element.Type) >= 0
        && TestExtentions.CanSwipe(grid, point);

    static Dictionary<int, List<Element>> FillSameColorsList(List<Element> elements)
    {
        var colors = new Dictionary<int, List<Element>>();
        foreach (var element in elements)
        {
            if (element.Colorizer is not { } colorizer) continue;
            if (!colors.TryGetValue(colorizer.Color, out var same)) colors[colorizer.Color] = same = [];
            same.Add(element);
        }
        return colors;
    }

    bool TryApplyPattern(PalaceForMatch matchPlace, List<Element> sameColor, List<Element> elementsToShuffle, List<Point> points)
    {
        foreach (var gap in matchPlace.PointsForElements)
        {
            var place = matchPlace.GetPointsToFill(gap)!;
            ArrayUtil.Shuffle(place.SidePoints);
            ArrayUtil.Shuffle(place.PointsForElements);
            foreach (var side in place.SidePoints)
                if (TryFill([.. place.PointsForElements, side], sameColor, elementsToShuffle, points)) return true;
        }
        return false;
    }

    /// <summary>Puts the first pieces of a colour on the fixed cells and the others anywhere, several times.</summary>
    bool TryFill(List<Point> fixedCells, List<Element> sameColor, List<Element> elementsToShuffle, List<Point> points)
    {
        var fixedPieces = sameColor.GetRange(0, fixedCells.Count);
        var cells = new List<Point>(fixedCells);
        cells.AddRange(points.FindAll(point => !fixedCells.Contains(point)));
        for (var i = 0; i < SHUFFLE_TIMES; i++)
        {
            ArrayUtil.Shuffle(elementsToShuffle);
            Put([.. fixedPieces, .. elementsToShuffle.FindAll(element => !fixedPieces.Contains(element))], cells);
            if (Loc.Core.IsGridCorrectToStart()) return true;
        }
        return false;
    }

    /// <summary>The last resort: pure chance.</summary>
    bool MakeBadShuffle(List<Element> elementsToShuffle, List<Point> points)
    {
        for (var i = 0; i < SHUFFLE_TIMES; i++)
        {
            ArrayUtil.Shuffle(points);
            Put(elementsToShuffle, points);
            if (Loc.Core.IsGridCorrectToStart()) return true;
        }
        return false;
    }

    /// <summary>All cells are emptied first, so that no piece ever stands in two.</summary>
    void Put(List<Element> elements, List<Point> points)
    {
        foreach (var point in points) Grid[point] = null;
        for (var i = 0; i < points.Count; i++) Grid[points[i]] = elements[i];
    }
}
