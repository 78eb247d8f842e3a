namespace Loc.Models.Goals;

/// <summary>Kinds that one goal counts together.</summary>
public static class GoalsHelper
{
    static readonly ElementType[] linearBombs = [ElementType.ColumnBomb, ElementType.RowBomb];

    /// <summary>How many elements that the goal's kind stands for were destroyed.</summary>
    public static int CountDestroyed(this LocProgress progress, ElementType type)
    {
        if (type != ElementType.LinearBombs) return progress.TotalDestroyedElements.Total(type);
        var count = 0;
        foreach (var bomb in linearBombs) count += progress.TotalDestroyedElements.Total(bomb);
        return count;
    }
}
