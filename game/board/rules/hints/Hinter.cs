using Loc.Core.GridWorks.Testing;

namespace Loc.Core.Matching;

/// <summary>Looks for the best swap that the game would accept.</summary>
public sealed class Hinter : LocContext
{
    readonly HintSearcher searcher = new();
    readonly HintFigures figures = new();

    /// <summary>The best move, the first of equal ones in the order of the fall paths; null when no swap does anything.</summary>
    public HintData? FindHint()
    {
        HintData? best = null;
        foreach (var hint in FindHints())
            if (best == null || hint.IsBetterThan(best)) best = hint;
        return best;
    }

    /// <summary>
    /// Every move, each seen from the piece that forms the figure. The search goes only as far as somebody asks, and must end before the next.
    /// </summary>
    public IEnumerable<HintData> FindHints()
    {
        var grid = Loc.Grid;
        searcher.Read(grid);
        foreach (var point in grid.GetEnumerable(Layer.Match))
        {
            if (!TestExtentions.CanSwipe(grid, point)) continue;
            for (var direction = Directions.Up; direction <= Directions.Left; direction++)
                if (point + DirectionsConfig.GetDirection(direction) is var other && TestExtentions.CanSwipe(grid, point, other)
                    && FindHint(grid[point]!, grid[other]!) is { } hint) yield return hint;
        }
    }

    HintData? FindHint(Element first, Element second)
    {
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
