namespace Loc.Core.Matching;

/// <summary>One match: the cells that go, the figure that they count as, and where its bomb is to stand.</summary>
public sealed class MatchResult(List<Point> points, Point spawnPoint, FigureData figureData)
{
    public List<Point> Points { get; } = points;
    public Point SpawnPoint { get; set; } = spawnPoint;
    public FigureData FigureData { get; } = figureData;

    /// <summary>The colour of the bomb, which is only known when the match is carried out.</summary>
    public int Color { get; set; }

    /// <summary>The pictures of its pieces, which fly into the bomb.</summary>
    public List<BaseAnimationMover> Primitives { get; } = [];
}
