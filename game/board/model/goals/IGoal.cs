namespace Loc.Models.Goals;

/// <summary>Something that a level asks for.</summary>
public interface IGoal
{
    int Total { get; }

    /// <summary>How much is done; it may pass the total.</summary>
    int Current { get; }

    /// <summary>The share that is done, at most 1; a goal that asks for nothing is reached.</summary>
    float Progress => Total > 0 && Current < Total ? Current / (float)Total : 1;

    GoalsType GoalType { get; }

    /// <summary>The goal's number in the statistics, -1 for goals that have none.</summary>
    int GoalStatsId { get; }
}
