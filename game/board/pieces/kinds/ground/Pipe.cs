namespace Loc.View.Elements.Assemblies;

/// <summary>
/// A section of the pipe that leads pieces through a passable cell. It bends to join the cells before and behind it on the fall path,
/// and has a mouth where it meets an open cell.
/// </summary>
public sealed class Pipe : Element
{
    /// <summary>Which two sides a shape joins; the first that fits holds.</summary>
    static readonly (Point A, Point B, PipeSpriteType Shape)[] MainSpritePatterns =
    [
        (new(-1, 0), new(1, 0), PipeSpriteType.STRAIGHT_HORIZONTAL),
        (new(0, -1), new(0, 1), PipeSpriteType.STRAIGHT_VERTICAL),
        (new(0, -1), new(1, 0), PipeSpriteType.LEFT_TOP),
        (new(-1, 0), new(0, -1), PipeSpriteType.RIGTH_TOP),
        (new(0, 1), new(-1, 0), PipeSpriteType.RIGHT_BOTTOM),
        (new(0, 1), new(1, 0), PipeSpriteType.LEFT_BOTTOM),
    ];

    Point? prev;
    Point? next;

    protected override void SetUp()
    {
        Attach<ETweener>();
        Attach<PipeERenderer>();
    }

    /// <summary>Joins all pipes of the level along its fall paths.</summary>
    public static void JoinAll(GridNavigation navigation, DecorGrid decorations)
    {
        var pipes = decorations.FindAssembliesOfType<Pipe>();
        if (pipes.Count == 0) return;
        foreach (var path in navigation.Components)
        {
            var points = path.GetAllPoints();
            for (var i = 0; i < points.Count; i++)
                pipes.Find(pipe => pipe.Point == points[i])?.Refresh(i > 0 ? points[i - 1] : null, i < points.Count - 1 ? points[i + 1] : null);
        }
    }

    public void Refresh(Point? prev, Point? next)
    {
        (this.prev, this.next) = (prev, next);
        var mouths = new List<Directions>();
        for (var side = Directions.Up; side <= Directions.Left; side++)
            if (IsOpenTo(DirectionsConfig.GetDirection(side))) mouths.Add(side);
        ((PipeERenderer)Renderer).Show(GetPipeType(), mouths);
    }

    public PipeSpriteType GetPipeType()
    {
        foreach (var (a, b, shape) in MainSpritePatterns)
            if (Fits(prev, a, b) && Fits(next, a, b)) return shape;
        return PipeSpriteType.STRAIGHT_VERTICAL;
    }

    bool Fits(Point? neighbour, Point a, Point b) => neighbour is not { } point || point - Point == a || point - Point == b;

    /// <summary>The path goes on to that side, in a cell that is seen.</summary>
    bool IsOpenTo(Point side) =>
        Point + side is var beside && (beside == prev || beside == next) && Loc.Grid.IsOnField(beside.ToLayer(Layer.Match));
}
