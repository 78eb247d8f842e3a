namespace Loc.Core.Matching;

/// <summary>Hits a cell through its layers, or a cell and those beside it.</summary>
public static class SootingExtentions
{
    /// <summary>The way of a hit down through a cell.</summary>
    static readonly Layer[] hitPriority = [Layer.Fore, Layer.Blocker, Layer.Match, Layer.Back];

    /// <summary>
    /// Hits each layer of the cell until one shields what lies below it. With real positions the hit goes to the pieces
    /// that are seen there now, which may still be on their way.
    /// </summary>
    public static void Hit(
        this LocationGrid grid, Point applyPoint, ElementType originType, HitType type, Point? originPos = null, bool useRealPosition = false)
    {
        if (!grid.Exist(applyPoint)) return;
        foreach (var layer in hitPriority)
        {
            var point = applyPoint.ToLayer(layer);
            var armor = (useRealPosition ? grid.GetElementLocatedAt(point) : grid[point])?.Armor;
            if (armor == null) continue;
            armor.Hit(originType, type, originPos);
            if (armor.BlockHit) return;
        }
    }

    /// <summary>Hits a cell and sends waves to the four beside it; a cell that was locked before the hit sends none.</summary>
    public static void AreaHit(this LocationGrid grid, Point point, ElementType originType, Point? originPos = null, bool useRealPosition = false)
    {
        if (!grid.Exist(point)) return;
        var isOpen = grid[point.ToLayer(Layer.Blocker)] == null;
        grid.Hit(point, originType, HitType.Dirrect, originPos, useRealPosition);
        if (!isOpen) return;
        foreach (var side in PointUtils.EdgeSides)
            grid.Hit(point + side, originType, HitType.Wave, originPos);
    }

    /// <summary>The piece of the point's layer that is drawn nearest to its cell, wherever it is booked.</summary>
    public static Element? GetElementLocatedAt(this LocationGrid grid, Point point)
    {
        foreach (var stop in grid.GetEnumerable(point.Layer))
            if (grid[stop] is { } element && element.Tweener.Exists() && element.Tweener.GetClosestPoint() == point) return element;
        return null;
    }
}
