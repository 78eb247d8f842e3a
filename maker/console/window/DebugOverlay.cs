/// <summary>A small button over the game that counts the exceptions. A new one opens the console with the log.</summary>
public sealed class DebugOverlay : Component
{
    /// <summary>Over all of the game's views, below the console itself.</summary>
    const int Order = DebugStatisticsPermanentView.SHOW_ORDER + 1;

    [Bind] readonly Button button = null!;
    [Bind] readonly Label label = null!;

    static LogList Log => DebugTools.Model.LogList;

    protected override void OnCreated()
    {
        Object.GetOrAdd<Canvas>().Order = Order;
        button.Clicked += DebugTools.DebugUI.Show;
        label.Text = Log.ErrorsCount;
    }

    protected override void OnEnabled() => Log.LogEvent += UpdateCount;

    protected override void OnDisabled() => Log.LogEvent -= UpdateCount;

    void UpdateCount(LogData entry)
    {
        label.Text = Log.ErrorsCount;
        // In a step of its own: whatever has failed may be in the middle of its work on the scene.
        if (entry.Type == LogKind.Exception) Object.Host.Post(ShowConsole);
    }

    static void ShowConsole()
    {
        if (!Log.HasUnshowedErrors || DebugTools.DebugUI.IsShown) return;
        DebugTools.DebugUI.Show();
        DebugTools.DebugUI.ShowConsole();
        Log.UpdateShowedExceptons();
    }
}
