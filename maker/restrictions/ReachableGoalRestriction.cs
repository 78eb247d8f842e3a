namespace Redactor.Restrictions;

/// <summary>What the goals ask for stands on the board or falls onto it, and nothing that can't be collected is asked for.</summary>
public sealed class ReachableGoalRestriction : BaseRestriction
{
    const string CountError = "Goals list asks for more elements than there are: ";
    const string FloatedError = "Goals list has element that is never collected: ";

    public override List<string> GetRestrictions(LevelConfigData data)
    {
        var errors = base.GetRestrictions(data);
        foreach (var task in data.Goals.Tasks)
        {
            if (task.Element == ElementType.DropDownFloated) errors.Add(FloatedError + task.Element);
            // Players make the bombs themselves.
            if (PieceTable.Of(task.Element) is { Goal: not GoalUse.Never } and not BombKind && !IsEnough(task)) errors.Add(CountError + task.Element);
        }
        return errors;
    }

    bool IsEnough(RemoveTaskConfigData task)
    {
        if (task.IsStatic) return true;
        var spawn = LevelData.SpawnTypes.GetConfigData(task.Element);
        return spawn is { IsActive: true, Total: 0 } || Count(task.Element) + (spawn is { IsActive: true } ? spawn.Total : 0) >= task.Count;
    }
}
