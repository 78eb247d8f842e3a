namespace Loc.Models.Goals;

/// <summary>All goals of the level, in the order in which they are shown.</summary>
public sealed class LocGoalsList : LocContext
{
    public List<IGoal> Goals { get; private set; } = [];

    public void Initialize(List<IGoal> goals) => Goals = goals;

    public void Add(IGoal goal) => Goals.Add(goal);

    public void Add(IEnumerable<IGoal> goals) => Goals.AddRange(goals);
}
