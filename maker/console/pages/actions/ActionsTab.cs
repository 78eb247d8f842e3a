/// <summary>The page with the registered actions, each in the column of its number.</summary>
public sealed class ActionsTab : BaseDebugTab
{
    [Bind] readonly ActionsGrid[] tabs = null!;

    protected override void OnEnabled()
    {
        foreach (var entry in DebugTools.Model.ViewsList)
        {
            var grid = tabs[Math.Clamp(entry.TabNum, 0, tabs.Length - 1)];
            if (entry is DebugActionDataBase action) grid.AddAction(action);
            else grid.AddSeparator();
        }
    }
}
