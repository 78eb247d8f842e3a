using Loc.Core.GridWorks.Testing;

namespace Loc.Core.Matching;

/// <summary>Looks for the best swap that the game would accept.</summary>
public sealed class Hinter : LocContext
{
    readonly HintSearcher searcher = new();
    readonly HintFigures figures = new();
    readonly List<HintData> found = [];

    LocationGrid Grid => Loc.Grid;

    /// <summary>The best move, the first of equal ones in the order of the fall paths; null when no swap does anything.</summary>
    public HintData? FindHint()
    {
        FindAllHints(found);
        HintData? best = null;
        foreach (var hint in found)
            if (best == null || hint.IsBetterThan(best)) best = hint;
        return best;
    }

    /// <summary>Every move, each seen from the piece that forms the figure.</summary>
    public void FindAllHints(List<HintData> hints)
    {
        hints.Clear();
        foreach (var point in Grid.GetEnumerable(Layer.Match))
            foreach (var direction in DirectionsConfig.Directions)
                if (TestExtentions.CanSwipe(Grid, point, point + direction) && FindHint(point, point + direction) is { } hint) hints.Add(hint);
    }

    /// <summary>The figure that the piece of the first cell would form in the second, or null.</summary>
    public HintData? SimpleHintData(Point first, Point second) =>
        figures.CalculateHintData(Grid[second]!, Grid[first]!, searcher.SearchComponent(second, first));

    public HintData BombReactionHintData(Point p1, Point p2, bool isGyper) =>
        new(Grid[p1]!, Grid[p2]!, [p1, p2], isGyper ? HintType.BombBomb : HintType.BombSimple);

    HintData? FindHint(Point point, Point other)
    {
        var (first, second) = (Grid[point]!, Grid[other]!);
        if (ReactionsConfig.HasSimpleReaction(first, second)) return BombReactionHintData(point, other, false);
        // A super bomb counts as a bomb, but no combination takes it.
        var isGyper = ReactionsConfig.HasGyperReartion(first, second) && first.Type != ElementType.SuperBomb && second.Type != ElementType.SuperBomb;
        return isGyper ? BombReactionHintData(point, other, true) : SimpleHintData(point, other);
    }
}
