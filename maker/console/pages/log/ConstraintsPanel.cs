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

    static LogList Log => DebugTools.Model.LogList;

    /// <summary>The page asks for the choice before this component wakes.</summary>
    public void Initialize()
    {
        // These calls may be made only once for each button. A second handler would toggle the
        // button back within the same click.
        Follow(logButton, DebugSettings.ConsoleShowLogs, static value => DebugSettings.ConsoleShowLogs = value);
        Follow(warningButton, DebugSettings.ConsoleShowWarnings, static value => DebugSettings.ConsoleShowWarnings = value);
        Follow(errorButton, DebugSettings.ConsoleShowErrors, static value => DebugSettings.ConsoleShowErrors = value);
        Follow(collapseButton, DebugSettings.ConsoleCollapseLogs, static value => DebugSettings.ConsoleCollapseLogs = value);
        // Unlike the other four, this button begins switched off, whatever was stored. Follow does
        // not call the store action at the start, so UpdateFilter runs for the first time on a
        // click.
        Follow(filterButton, false, UpdateFilter);
        filterPanel.FilterChangeEvent += ChangeConstractions;
    }

    /// <summary>
    /// Reads the widgets at the moment of the call, so the result does not follow later clicks.
    /// Text and case are passed on even while the filter is off; ConstraintData.Allows looks at
    /// them only when FilterActive is set.
    /// </summary>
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

    protected override void OnEnabled()
    {
        Log.LogEvent += OnLog;
        Log.ClearEvent += UpdateCount;
        // Lines that came while the panel was disabled were not followed, so the numbers are
        // brought up to date here.
        UpdateCount();
    }

    protected override void OnDisabled()
    {
        Log.LogEvent -= OnLog;
        Log.ClearEvent -= UpdateCount;
    }

    /// <summary>
    /// Sets the start value without raising the event. On a click the new value is stored before
    /// the event goes out, so a listener that calls GetConstraint meets the finished change, and
    /// for the filter the list has already been moved.
    /// </summary>
    void Follow(InfoButton button, bool isActive, Action<bool> store)
    {
        button.IsActive = isActive;
        button.Button.Clicked += () =>
        {
            store(button.Toggle());
            ChangeConstractions();
        };
    }

    void UpdateFilter(bool isActive)
    {
        DebugSettings.ConsoleSearch = isActive;
        filterPanel.Object.IsOn = isActive;
        // Y goes from -90 to -180 when the search is switched on, which leaves 90 more above the
        // list for the search line.
        contentTransform.OffsetMax = contentTransform.OffsetMax with { Y = isActive ? -RoomWithFilter : -Room };
    }

    void ChangeConstractions() => ChangeConstractionEvent.SafeInvoke();

    void OnLog(LogData entry) => UpdateCount();

    /// <summary>
    /// The numbers come from LogList and cover the whole log, whatever the buttons hide. Above 999
    /// they read "999+".
    /// </summary>
    void UpdateCount()
    {
        logButton.Label = $"Log {Log.LogsCount}";
        warningButton.Label = $"Warning {Log.WarningsCount}";
        errorButton.Label = $"Error {Log.ErrorsCount}";
    }
}
