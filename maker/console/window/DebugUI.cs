/// <summary>Opens and closes the console's window, and holds what works while it is closed.</summary>
public sealed class DebugUI
{
    const string DEBUG_TABS_NAME = "DebugTabs", Indicator = "BugIndicator", Container = "DebugTools";

    SceneObject container = null!;
    DebugTabs? debugTabs;

    public bool IsShown => debugTabs.Exists();

    public void Initialize()
    {
        container = new(Container);
        container.Lay().Fill();
        container.Add<LogHandler>();
        container.Add<TouchHandler>();
        Spawn<DebugOverlay>(Indicator);
        if (DebugTools.AutoShow) Show();
    }

    public void Show()
    {
        if (!IsShown) debugTabs = Spawn<DebugTabs>(DEBUG_TABS_NAME);
    }

    /// <summary>The next window begins anew.</summary>
    public void Hide()
    {
        if (IsShown) debugTabs!.Object.Destroy();
        debugTabs = null;
    }

    /// <summary>Brings the log to the front of the open window.</summary>
    public void ShowConsole()
    {
        if (IsShown) debugTabs!.OpenTab<ConsoleTab>();
    }

    T Spawn<T>(string path) where T : Component, new() => Binder.Attach<T>(Host.Current.Templates.Create(path, container));
}
