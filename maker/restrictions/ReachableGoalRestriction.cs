namespace Redactor.Restrictions;

/// <summary>What the goals ask for stands on the board or falls onto it, and nothing that can't be collected is asked for.</summary>
public sealed class ReachableGoalRestriction : BaseRestriction
{
    const string CountError = "Goals list asks for more elements than there are: ";
    const string NeverError = "Goals list has element that is never collected: ";

    public override List<string> GetRestrictions(LevelConfigData data)
    {
        var errors = base.GetRestrictions(data);
        foreach (var task in data.Goals.Tasks)
        {
            var kind = PieceTable.Of(task.Element);
            if (kind is BasketKind or { Type: ElementType.DropDownFloated or ElementType.StaticSpinShooter or ElementType.Lighter })
                errors.Add(NeverError + task.Element);
            // Players make the bombs themselves, and brambles grow.
            else if (kind is { Goal: not GoalUse.Never } and not BombKind and not BlockerKind { Growth: not null } && !IsEnough(task))
                errors.Add(CountError + task.Element);
        }
        return errors;
    }

    bool IsEnough(RemoveTaskConfigData task)
    {
        if (task.IsStatic) return true;
        var spawn = LevelData.SpawnTypes.GetConfigData(task.Element);
        var surprises = On(Layer.Match).Count(data => data.Probabilities.GetValueOrDefault(task.Element) > 0);
        return spawn is { IsActive: true, Total: 0 }
            || Count(task.Element) + surprises + (spawn is { IsActive: true } ? spawn.Total : 0) >= task.Count;
    }
}
