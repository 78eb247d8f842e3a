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
        ShowCount();
    }

    protected override void OnEnabled() => Log.LogEvent += UpdateCount;

    protected override void OnDisabled() => Log.LogEvent -= UpdateCount;

    void UpdateCount(LogData entry)
    {
        ShowCount();
        // In a step of its own: whatever has failed may be in the middle of its work on the scene.
        if (entry.Type == LogKind.Exception) Object.Host.Post(ShowConsole);
    }

    /// <summary>Without an error it lies in nobody's way.</summary>
    void ShowCount()
    {
        label.Text = Log.ErrorsCount;
        button.Object.IsOn = Log.ErrorsCount != "0";
    }

    static void ShowConsole()
    {
        if (!Log.HasUnshowedErrors || DebugTools.DebugUI.IsShown) return;
        DebugTools.DebugUI.Show();
        DebugTools.DebugUI.ShowConsole();
        Log.UpdateShowedExceptons();
    }
}
