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
        searcher.Read(Grid);
        foreach (var point in Grid.GetEnumerable(Layer.Match))
        {
            if (!TestExtentions.CanSwipe(Grid, point)) continue;
            foreach (var direction in DirectionsConfig.Directions)
                if (TestExtentions.CanSwipe(Grid, point, point + direction) && FindHint(point, point + direction) is { } hint) hints.Add(hint);
        }
    }

    HintData? FindHint(Point point, Point other)
    {
        var (first, second) = (Grid[point]!, Grid[other]!);
        if (ReactionsConfig.HasSimpleReaction(first, second)) return BombReactionHintData(first, second, false);
        // A super bomb counts as a bomb, but no combination takes it.
        var isGyper = ReactionsConfig.HasGyperReartion(first, second) && first.Type != ElementType.SuperBomb && second.Type != ElementType.SuperBomb;
        return isGyper ? BombReactionHintData(first, second, true) : SimpleHintData(first, second);
    }

    /// <summary>The figure that the first piece would form in the place of the second, or null.</summary>
    HintData? SimpleHintData(Element first, Element second) =>
        figures.CalculateHintData(second, first, searcher.SearchComponent(second.Point, first.Point));

    static HintData BombReactionHintData(Element first, Element second, bool isGyper) =>
        new(first, second, [first.Point, second.Point], isGyper ? HintType.BombBomb : HintType.BombSimple);
}
