namespace Loc.Core.Matching;

/// <summary>Finds the pieces that a moved piece would join, whatever figure they form.</summary>
sealed class HintSearcher : LocContext
{
    readonly List<Point> group = [];
    Point bannedPoint;
    int color;

    /// <summary>The group around <paramref name="start"/> once the piece of the banned cell stands there. The list is good until the next search.</summary>
    public List<Point> SearchComponent(Point start, Point banned)
    {
        group.Clear();
        color = Loc.Grid.GetColor(banned);
        bannedPoint = banned;
        if (color >= 0) DepthSearch(start);
        return group;
    }

    void DepthSearch(Point point)
    {
        group.Add(point);
        foreach (var direction in DirectionsConfig.Directions)
        {
            var next = point + direction;
            if (next != bannedPoint && Loc.Grid.GetColor(next) == color && !Loc.Grid.IsEmpty(next) && !group.Contains(next)) DepthSearch(next);
        }
    }
}
