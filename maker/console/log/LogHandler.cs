/// <summary>Takes every line of the engine's log into the console while it exists.</summary>
public sealed class LogHandler : Component
{
    protected override void OnEnabled() => Object.Host.Logged += HandleLog;

    protected override void OnDisabled() => Object.Host.Logged -= HandleLog;

    /// <summary>Nobody should miss an error because the log was switched off and then forgotten.</summary>
    static void HandleLog(LogEntry entry)
    {
        var data = new LogData(entry);
        if (data.IsError && !DebugTools.DebugUI.IsShown) DebugTools.Model.IsActiveLogger = true;
        DebugTools.Model.AddLog(data);
    }
}
