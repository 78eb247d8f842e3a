/// <summary>The captured log, line by line and collapsed, where equal lines stand only once and count.</summary>
public sealed class LogList
{
    const int MostShown = 999;

    readonly List<LogData> logs = [], collapsedLogs = [];
    int logsCount, warningsCount, exceptionCount, showedExceptons;

    /// <summary>Raised after a line was added.</summary>
    public event Action<LogData>? LogEvent;
    public event Action? ClearEvent;

    public string LogsCount => Format(logsCount);
    public string WarningsCount => Format(warningsCount);

    /// <summary>Only of exceptions: other errors are listed, but not counted.</summary>
    public string ErrorsCount => Format(exceptionCount);

    /// <summary>There are exceptions that the console has not yet been opened for.</summary>
    public bool HasUnshowedErrors => showedExceptons < exceptionCount;

    public static string Format(int count) => count <= MostShown ? TextUtils.Format(count) : $"{MostShown}+";

    public IReadOnlyList<LogData> GetList(bool isCollapsed) => isCollapsed ? collapsedLogs : logs;

    public void Add(LogData data)
    {
        logs.Add(data);
        if (data.Type == LogKind.Info) logsCount++;
        else if (data.Type == LogKind.Warning) warningsCount++;
        else if (data.Type == LogKind.Exception) exceptionCount++;
        if (collapsedLogs.Find(data.IsSame) is { } known) known.Count++;
        else
        {
            data.Count = 1;
            collapsedLogs.Add(data);
        }
        LogEvent.SafeInvoke(data);
    }

    public void Clear()
    {
        logs.Clear();
        collapsedLogs.Clear();
        logsCount = warningsCount = exceptionCount = showedExceptons = 0;
        ClearEvent.SafeInvoke();
    }

    /// <summary>The console has been opened for all exceptions so far.</summary>
    public void UpdateShowedExceptons() => showedExceptons = exceptionCount;
}
