namespace Loc.Models.Goals;

/// <summary>Asks for elements of one kind, whatever removes them.</summary>
public sealed class RemoveByTypeGoal : LocController, IGoal
{
    public ElementType Type { get; private set; }

    /// <summary>All hit points that stood on the board when the level began, for goals that ask for all of them; else -1.</summary>
    public int TotalHP { get; private set; } = -1;
    public int Total { get; private set; }
    public int Current => Loc.Model.Progress.CountDestroyed(Type);
    public GoalsType GoalType => GoalsType.Combinations;

    public int GoalStatsId => Type switch
    {
        ElementType.AreaBomb => 8,
        ElementType.LinearBombs => 9,
        ElementType.FlyBomb => 10,
        ElementType.MovableBlocker => 11,
        ElementType.SimpleBlocker => 13,
        ElementType.Jelly => 14,
        ElementType.WakeUpBlocker => 15,
        ElementType.SpinShooter => 16,
        ElementType.SideVulnerable => 17,
        ElementType.DropDown => 18,
        _ => -1,
    };

    public void Initialize(ElementType type, int total, int totalHP) => (Type, Total, TotalHP) = (type, total, totalHP);
}
