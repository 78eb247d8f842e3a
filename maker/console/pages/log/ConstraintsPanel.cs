/// <summary>The buttons that choose what the log page shows. The next window begins with the same choice.</summary>
public sealed class ConstraintsPanel : Component
{
    /// <summary>The room that is kept above the list, without and with the line for a text to search for.</summary>
    const float Room = 90, RoomWithFilter = 180;

    [Bind] readonly InfoButton logButton = null!, warningButton = null!, errorButton = null!, collapseButton = null!, filterButton = null!;
    [Bind] readonly FilterPanel filterPanel = null!;
    [Bind("itemsCreator")] readonly Area contentTransform = null!;

    /// <summary>Other lines are to be seen.</summary>
    public event Action? ChangeConstractionEvent;
    public event Action? ChangeCollapseEvent;

    static LogList Log => DebugTools.Model.LogList;

    public void Initialize()
    {
        logButton.IsActive = DebugSettings.ConsoleShowLogs;
        warningButton.IsActive = DebugSettings.ConsoleShowWarnings;
        errorButton.IsActive = DebugSettings.ConsoleShowErrors;
        collapseButton.IsActive = DebugSettings.ConsoleCollapseLogs;
    }

    public ConstraintData GetConstraint() => new()
    {
        LogActive = logButton.IsActive,
        WarningActive = warningButton.IsActive,
        ErrorActive = errorButton.IsActive,
        CollapseActive = collapseButton.IsActive,
        FilterActive = filterButton.IsActive,
        CaseSensitive = filterPanel.CaseSensitive,
        Filter = filterPanel.Filter,
    };

    protected override void OnCreated()
    {
        logButton.Button.Clicked += OnLogClick;
        warningButton.Button.Clicked += OnWarningClick;
        errorButton.Button.Clicked += OnErrorClick;
        collapseButton.Button.Clicked += OnCollapseClick;
        filterButton.Button.Clicked += OnFilterClick;
        filterPanel.FilterChangeEvent += ChangeConstractions;
    }

    protected override void OnEnabled()
    {
        Log.LogEvent += OnLog;
        Log.ClearEvent += UpdateCount;
        UpdateCount();
    }

    protected override void OnDisabled()
    {
        Log.LogEvent -= OnLog;
        Log.ClearEvent -= UpdateCount;
    }

    void OnLog(LogData entry) => UpdateCount();

    void UpdateCount()
    {
        logButton.Label = $"Log {Log.LogsCount}";
        warningButton.Label = $"Warning {Log.WarningsCount}";
        errorButton.Label = $"Error {Log.ErrorsCount}";
    }

    void OnLogClick()
    {
        DebugSettings.ConsoleShowLogs = logButton.Toggle();
        ChangeConstractions();
    }

    void OnWarningClick()
    {
        DebugSettings.ConsoleShowWarnings = warningButton.Toggle();
        ChangeConstractions();
    }

    void OnErrorClick()
    {
        DebugSettings.ConsoleShowErrors = errorButton.Toggle();
        ChangeConstractions();
    }

    void OnCollapseClick()
    {
        DebugSettings.ConsoleCollapseLogs = collapseButton.Toggle();
        ChangeCollapseEvent?.Invoke();
    }

    void OnFilterClick()
    {
        var isActive = DebugSettings.ConsoleSearch = filterButton.Toggle();
        filterPanel.Object.IsOn = isActive;
        contentTransform.OffsetMax = contentTransform.OffsetMax with { Y = isActive ? -RoomWithFilter : -Room };
        ChangeConstractions();
    }

    void ChangeConstractions() => ChangeConstractionEvent?.Invoke();
}
