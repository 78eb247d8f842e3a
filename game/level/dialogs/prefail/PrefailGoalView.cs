/// <summary>The goals of the level as the continue offer lists them.</summary>
public sealed class PrefailGoalView : GoalView
{
    protected override GoalItemView? MakeItem(Template? template) => CloneUtils.Clone<PrefailGoalItemView>(template, template?.Object.Parent);
}
