namespace Redactor.Restrictions;

public sealed class JellyGoalRestriction() : SimpleRestriction("No Jelly item on the field")
{
    protected override bool Check() =>
        LevelData.Goals.Type != GoalsType.RemoveJelly || On(Layer.Back).Any(static data => data.Element == ElementType.Jelly);
}
