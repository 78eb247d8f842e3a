namespace Loc.Models.Goals;

/// <summary>Asks for triggers to be set off.</summary>
public sealed class TriggersGoal : LocController, IGoal
{
    public ElementType ElementType { get; private set; }
    public int Total { get; private set; }
    public int Current => Loc.Model.Progress.TotalTriggeredElements.Total(ElementType);
    public GoalsType GoalType => GoalsType.TriggerElements;
    public int GoalStatsId => ElementType == ElementType.Lighter ? 12 : -1;

    public void Initialize(ElementType type, int total) => (ElementType, Total) = (type, total);
}
