namespace Loc.Core.Matching;

/// <summary>Finds the pieces that a moved piece would join.</summary>
sealed class HintSearcher
{
    readonly ColorMap colors = new();
    readonly List<Point> group = [];
    Point start, bannedPoint;
    int color;

    /// <summary>Takes a look at the board, which all searches go by until the next one.</summary>
    public void Read(LocationGrid grid) => colors.Read(grid);

    /// <summary>
    /// The group around <paramref name="start"/> once the piece of the banned cell stands there; empty when that makes no figure.
    /// The list is good until the next search.
    /// </summary>
    public List<Point> SearchComponent(Point start, Point banned)
    {
        group.Clear();
        (this.start, bannedPoint, color) = (start, banned, colors[banned]);
        if (color != ColorMap.None && FormsFigure()) DepthSearch(start);
        return group;
    }

    /// <summary>Most moves make nothing; this finds out without following the group.</summary>
    bool FormsFigure()
    {
        var (left, right, up, down) = (Fits(-1, 0), Fits(1, 0), Fits(0, 1), Fits(0, -1));
        return left && right || up && down
            || left && Fits(-2, 0) || right && Fits(2, 0) || up && Fits(0, 2) || down && Fits(0, -2)
            || left && up && Fits(-1, 1) || left && down && Fits(-1, -1) || right && up && Fits(1, 1) || right && down && Fits(1, -1);
    }

    bool Fits(int x, int y) => colors[start.X + x, start.Y + y] == color && !bannedPoint.EqualXY(start.X + x, start.Y + y);

    void DepthSearch(Point point)
    {
        group.Add(point);
        foreach (var direction in DirectionsConfig.Directions)
        {
            var next = point + direction;
            if (next != bannedPoint && colors[next] == color && !group.Contains(next)) DepthSearch(next);
        }
    }
}
