namespace Redactor.Restrictions;

/// <summary>There are moves, and goals that differ from each other and ask for colours that the level has.</summary>
public sealed class TaskGoalRestriction : BaseRestriction
{
    const string MoveCountError = "Move count can't be 0";
    const string EmptyError = "Goals list is empty";
    const string DuplicationError = "Goals list has duplicate elements";
    const string ColorError = "Goals list has element with no presented color";

    GoalsConfigData Goals => LevelData.Goals;

    bool IsTaskBased => Goals.Type is GoalsType.Combinations or GoalsType.RemoveBlockers or GoalsType.CatchDropdownElements;

    public override List<string> GetRestrictions(LevelConfigData data)
    {
        var errors = base.GetRestrictions(data);
        if (!CheckMoveCount()) errors.Add(MoveCountError);
        if (!CheckEmpty()) errors.Add(EmptyError);
        if (!CheckDuplication()) errors.Add(DuplicationError);
        if (!CheckColors()) errors.Add(ColorError);
        return errors;
    }

    bool CheckMoveCount() => Goals.Moves > 0;

    bool CheckEmpty() => !IsTaskBased || Goals.Tasks.Count > 0
        || On(Layer.Match).Concat(On(Layer.SecondBack)).Any(static data => PieceTable.Of(data.Element) is TreasureKind or { Goal: GoalUse.Always });

    bool CheckDuplication() => !IsTaskBased || Goals.Tasks.Distinct().Count() == Goals.Tasks.Count;

    /// <summary>Sweets of another colour can be asked for as far as they stand on the board.</summary>
    bool CheckColors() => Goals.Tasks.All(task => task.Element != ElementType.Simple || LevelData.Colors.HasColor(task.Color)
        || LevelData.GetElementsCount(ElementType.Simple, task.Color) >= task.Count);
}
