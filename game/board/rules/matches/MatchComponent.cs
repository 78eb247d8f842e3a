/*
 * Turns one group of linked cells into match results. GetMatchResults measures the runs afresh and
 * tries to cut complex figures out of the group, cross by cross; if none fits, or only simple ones
 * are wanted, the whole group becomes one square or line of three. pointsSet and pointDatas hold
 * the cells that are still uncut and must shrink together. Because cutting uses the group up, the
 * results are to be asked for once per component.
 */
namespace Loc.Core.Matching;

/// <summary>One group of linked cells of a colour, and the figures that can be cut out of it.</summary>
public sealed class MatchComponent
{
    readonly FiguresConfig config;
    readonly List<MatchPointData> pointDatas;
    readonly HashSet<Point> pointsSet;

    public MatchComponent(IReadOnlyList<MatchPointData> pointDatas, FiguresConfig config)
    {
        this.config = config;
        // The list is copied because MatchGraph clears and refills its own for the next group. The
        // MatchPointData in it stay shared with the graph, so lengths set here replace the graph's
        // until its next FillGraph.
        this.pointDatas = [.. pointDatas];
        pointsSet = new(pointDatas.Count);
        foreach (var data in pointDatas) pointsSet.Add(data.Point);
    }

    /// <summary>The matches of the group. All its cells go, whichever figures are found.</summary>
    public List<MatchResult> GetMatchResults(bool onlySimple)
    {
        RecalculatePointDatas();
        if (!onlySimple && GetComplexResults() is { Count: > 0 } results)
        {
            // The cuts have taken their cells out of pointsSet, so only leftovers are added and no
            // cell is listed twice.
            results[0].Points.AddRange(pointsSet);
            return results;
        }
        // A complex search without a result has cut nothing, so the whole group is still here.
        var square = GetSimpleFigureMatchResults(FigureType.Square);
        return square.Count > 0 ? square : GetSimpleFigureMatchResults(FigureType.Line3);
    }

    /// <summary>The figures around the cells with the largest crosses, as long as no figure has spoilt the next cross.</summary>
    List<MatchResult> GetComplexResults()
    {
        var results = new List<MatchResult>();
        var maxFigurePower = 0;
        foreach (var data in pointDatas) maxFigurePower = Math.Max(maxFigurePower, data.CrossFigurePower);
        // FindAll makes a list of its own, so removing cells from pointDatas does not disturb the
        // loop.
        foreach (var candidate in pointDatas.FindAll(data => data.CrossFigurePower == maxFigurePower))
        {
            // A cut cell has left pointDatas and keeps its old lengths, so membership must be
            // tested as well as power. In a line of five each cell has power 5; once a figure fits
            // at the first, all five are gone and the second ends the loop.
            if (!pointsSet.Contains(candidate.Point) || candidate.CrossFigurePower < maxFigurePower) break;
            if (GetComplexFigureMatchResult(candidate) is { } result) results.Add(result);
        }
        return results;
    }

    /// <summary>
    /// Lengths are counted by membership in pointsSet, not by colour, so a cut cell ends a run.
    /// </summary>
    void RecalculatePointDatas()
    {
        foreach (var data in pointDatas)
        {
            for (var direction = MatchDirections.Right; direction <= MatchDirections.Down; direction++) RecalculatePointData(data, direction);
            // A run of two is no line and must not add to a cross: with right 1 and left 0 the
            // length is 2, both become 0 and the cell counts as 1.
            if (data.HorizontalLength <= 2) Drop(data, MatchDirections.Right, MatchDirections.Left);
            if (data.VerticalLength <= 2) Drop(data, MatchDirections.Up, MatchDirections.Down);
        }
    }

    static void Drop(MatchPointData data, MatchDirections one, MatchDirections other)
    {
        data.SetRow(one, 0);
        data.SetRow(other, 0);
    }

    void RecalculatePointData(MatchPointData data, MatchDirections direction)
    {
        var length = 0;
        while (pointsSet.Contains(data.GetPointAt(direction, length + 1))) length++;
        data.SetRow(direction, length);
    }

    /// <summary>The strongest figure that lies around a cell, or null. Its cross is cut out of the group.</summary>
    MatchResult? GetComplexFigureMatchResult(MatchPointData data)
    {
        var points = GetSimpleFigureAt(data);
        // The first figure in the config's order that fits wins. The cells removed are those of
        // the cross, not those that the figure covers.
        foreach (var figure in config.ComplexFigures)
        {
            if (!FitsWithin(points, figure)) continue;
            var spawnPoint = GetSpawnPointForFigureAt(data);
            RemovePoints(points);
            // Cells that lost neighbours must show their shorter runs before GetComplexResults
            // looks at its next candidate.
            RecalculatePointDatas();
            return new(points, spawnPoint, figure.Data);
        }
        return null;
    }

    /// <summary>The cross around a cell: its row, then its column without the cell itself.</summary>
    static List<Point> GetSimpleFigureAt(MatchPointData data)
    {
        var points = new List<Point>(data.CrossFigurePower);
        // Left 1 and right 2 give x from -1 to 2, four cells with the centre among them; down 2
        // and up 0 then add two more, which makes the power of 4 + 3 - 1 = 6.
        for (var x = -data.GetRow(MatchDirections.Left); x <= data.GetRow(MatchDirections.Right); x++)
            points.Add(data.GetPointAt(MatchDirections.Right, x));
        for (var y = -data.GetRow(MatchDirections.Down); y <= data.GetRow(MatchDirections.Up); y++)
            if (y != 0) points.Add(data.GetPointAt(MatchDirections.Up, y));
        return points;
    }

    /// <summary>
    /// Tries each cell of the cross's bounding box as the figure's origin. The covered cells are
    /// looked up in the whole group, so they may lie outside the cross.
    /// </summary>
    bool FitsWithin(List<Point> cross, Figure figure)
    {
        if (figure.Covered.Length > pointsSet.Count) return false;
        var (min, max) = (cross[0], cross[0]);
        foreach (var point in cross)
        {
            min = new(Math.Min(min.X, point.X), Math.Min(min.Y, point.Y), Layer.Match);
            max = new(Math.Max(max.X, point.X), Math.Max(max.Y, point.Y), Layer.Match);
        }
        for (var x = min.X; x <= max.X; x++)
            for (var y = min.Y; y <= max.Y; y++)
                if (MatchFigureAtPoint(new(x, y), figure)) return true;
        return false;
    }

    /// <summary>
    /// Gives one result at most: the first cell, in the group's order, at which a figure of the
    /// type fits becomes the spawn point, and the whole group goes with it.
    /// </summary>
    List<MatchResult> GetSimpleFigureMatchResults(FigureType type)
    {
        foreach (var data in pointDatas)
            foreach (var figure in config.GetFiguresByType(type))
                if (MatchFigureAtPoint(data.Point, figure)) return [new([.. pointsSet], data.Point, figure.Data)];
        return [];
    }

    bool MatchFigureAtPoint(Point point, Figure figure)
    {
        foreach (var covered in figure.Covered)
            if (!pointsSet.Contains(point + covered)) return false;
        return true;
    }

    void RemovePoints(List<Point> points)
    {
        foreach (var point in points) pointsSet.Remove(point);
        pointDatas.RemoveAll(data => !pointsSet.Contains(data.Point));
    }

    /// <summary>Where the lines cross, or else the middle of the line, the nearer one to its start when there are two.</summary>
    static Point GetSpawnPointForFigureAt(MatchPointData data)
    {
        if (data.HasCross) return data.Point;
        // For a run from x 2 to x 5 the whole-number division gives (5 + 2) / 2 = 3.
        if (data.HorizontalLength >= 3)
            return new((data.GetEndPoint(MatchDirections.Right).X + data.GetEndPoint(MatchDirections.Left).X) / 2, data.Point.Y, Layer.Match);
        if (data.VerticalLength >= 3)
            return new(data.Point.X, (data.GetEndPoint(MatchDirections.Up).Y + data.GetEndPoint(MatchDirections.Down).Y) / 2, Layer.Match);
        return data.Point;
    }
}
