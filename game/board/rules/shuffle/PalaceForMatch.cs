namespace Loc.Core.Matching;

/// <summary>A place where a line of three can be built.</summary>
public sealed class PalaceForMatch
{
    public const int AnyColor = -1;

    /// <summary>The cells of the line that receive pieces.</summary>
    public List<Point> PointsForElements { get; } = [];

    /// <summary>The cells beside the line from which a piece could be swapped into it.</summary>
    public List<Point> SidePoints { get; } = [];

    /// <summary>The colour of the pieces in the line that stay where they are, or <see cref="AnyColor"/>.</summary>
    public int Color { get; set; } = AnyColor;

    /// <summary>The same place with a gap in the line, and only the side cells that touch the gap; null when the gap is none of its cells.</summary>
    public PalaceForMatch? GetPointsToFill(Point gap)
    {
        if (!PointsForElements.Contains(gap)) return null;
        var place = new PalaceForMatch();
        place.PointsForElements.AddRange(PointsForElements.FindAll(point => point != gap));
        foreach (var offset in PlacesForMatchFinder.SidePointsPattern)
            if (SidePoints.Contains(gap + offset)) place.SidePoints.Add(gap + offset);
        return place;
    }
}
