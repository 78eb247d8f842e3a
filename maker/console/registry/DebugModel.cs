/// <summary>What the console shows: the actions that were registered, the captured log and the facts about the device.</summary>
public sealed class DebugModel
{
    /// <summary>Lines of the log are kept only while this is set.</summary>
    public bool IsActiveLogger { get; set; } = true;

    public LogList LogList { get; } = new();

    /// <summary>Actions and separators in the order of registration.</summary>
    public List<DebugToolViewBase> ViewsList { get; } = [];

    /// <summary>Actions that only have a key, and stand on no page.</summary>
    public List<DebugActionData> KeyActionsList { get; } = [];

    public List<InfoData> InfoList { get; } = [];

    public void AddAction(string title, Action action, int tabNum) =>
        ViewsList.Add(new DebugActionData { DataTitle = title, Action = action, TabNum = tabNum });

    public void AddSwitchAction<T>(Func<T, string> titleMethod, Action<T> action, int tabNum, int index, params T[] states) =>
        ViewsList.Add(
            new DebugActionData<T> { TitleMethod = titleMethod, Action = action, TabNum = tabNum, StateIndx = index, States = [.. states] });

    public void AddSeparator(int tabNum) => ViewsList.Add(new() { TabNum = tabNum });

    public void AddKeyAction(string key, Action action) => KeyActionsList.Add(new() { Key = key, Action = action });

    public void AddLog(LogData data)
    {
        if (IsActiveLogger) LogList.Add(data);
    }

    /// <summary>Every switch shows its first state again.</summary>
    public void Reset()
    {
        foreach (var action in ViewsList.OfType<DebugActionDataBase>()) action.Reset();
    }
}
