namespace Redactor.Restrictions;

/// <summary>A goal of two bombs asks for two that react with each other.</summary>
public sealed class CombinationRestriction : BaseRestriction
{
    const string GoalsCombinationError = "Goals list has not supporting combination: \"{0}\" & \"{1}\" ";

    /// <summary>The bombs that a designer chooses from; those that clear a row stand for those that clear a column.</summary>
    public static IReadOnlyList<ElementType> Advanced { get; } =
        [ElementType.RowBomb, ElementType.AreaBomb, ElementType.FlyBomb, ElementType.ColorBomb, ElementType.SuperBomb];

    public override List<string> GetRestrictions(LevelConfigData data)
    {
        var (errors, reactions) = (base.GetRestrictions(data), new ReactionsConfig());
        foreach (var task in data.Goals.Tasks)
            if (Advanced.Contains(task.Element) && Advanced.Contains(task.AdditionalElement)
                && reactions.FindCommand(task.Element, task.AdditionalElement) == null)
                errors.Add(string.Format(GoalsCombinationError, task.Element, task.AdditionalElement));
        return errors;
    }
}
