/// <summary>A column of actions.</summary>
public sealed class ActionsGrid : BaseCreatorTab
{
    /// <summary>
    /// Separators are copied from the template and not made by GenerateItem, so they are remembered
    /// here to be destroyed by hand.
    /// </summary>
    readonly List<SceneObject> paginators = [];

    [Bind] readonly Template paginatorPref = null!;

    public void AddAction(DebugActionDataBase action) => GenerateItem<ActionItem>().UpdateData(action);

    public void AddSeparator() => paginators.Add(paginatorPref.Copy());

    /// <summary>
    /// ActionsTab fills the columns at each enabling, so separators left here would pile up.
    /// </summary>
    protected override void OnDisabled()
    {
        paginators.ForEach(separator => separator.Destroy());
        paginators.Clear();
        base.OnDisabled();
    }
}
