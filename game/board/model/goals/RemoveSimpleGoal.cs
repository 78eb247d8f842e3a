namespace Loc.Models.Goals;

/// <summary>Asks for pieces of one colour.</summary>
public sealed class RemoveSimpleGoal : LocController, IGoal
{
    public int Color { get; private set; }
    public int Total { get; private set; }
    public int Current => Loc.Model.Progress.TotalDestroyedColors.Total(Color);
    public GoalsType GoalType => GoalsType.Combinations;
    public int GoalStatsId => Color + 1;

    public void Initialize(int color, int total) => (Color, Total) = (color, total);
}
