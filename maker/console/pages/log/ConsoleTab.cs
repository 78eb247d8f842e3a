/// <summary>The page with the captured log. It follows the log while it is shown.</summary>
public sealed class ConsoleTab : BaseCreatorTab
{
    /// <summary>The console's own errors begin like this: showing them could fail in the same way, without end.</summary>
    public const string IGNORE_LOG_PREFIX = "!ignore_log!";

    readonly ConstraintsFilter constraintsFilter = new();

    [Bind] readonly ConstraintsPanel constraintsPanel = null!;
    [Bind] readonly InfoButton recordButton = null!;
    [Bind] readonly Button clearButton = null!;
    [Bind("itemsCreator")] readonly ScrollView list = null!;

    static LogList Log => DebugTools.Model.LogList;

    bool IsCollapsed => constraintsFilter.Constraint.CollapseActive;

    protected override void OnCreated()
    {
        recordButton.IsActive = DebugTools.Model.IsActiveLogger = true;
        recordButton.Button.Clicked += OnRecordClick;
        clearButton.Clicked += Log.Clear;
        constraintsPanel.ChangeCollapseEvent += Generate;
        constraintsPanel.ChangeConstractionEvent += GetConstraints;
        constraintsPanel.Initialize();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Log.LogEvent += Add;
        Log.ClearEvent += Clear;
    }

    protected override void OnDisabled()
    {
        Log.LogEvent -= Add;
        Log.ClearEvent -= Clear;
        Clear();
    }

    /// <summary>The newest lines are at the end, so the list begins there.</summary>
    protected override void Generate()
    {
        Clear();
        constraintsFilter.Constraint = constraintsPanel.GetConstraint();
        foreach (var entry in Log.GetList(IsCollapsed).ToList()) GenerateItem(entry);
        UpdateItemsColor();
        list.NormalizedPosition = 0;
    }

    void GetConstraints()
    {
        constraintsFilter.Constraint = constraintsPanel.GetConstraint();
        UpdateItemsColor();
    }

    void OnRecordClick() => DebugTools.Model.IsActiveLogger = recordButton.Toggle();

    /// <summary>Whoever reads the newest line goes on to do so; whoever has scrolled back is not disturbed.</summary>
    void Add(LogData entry)
    {
        if (!constraintsFilter.NeedAdd(entry)) return;
        var isAtEnd = list.Offset >= list.Length - 1;
        GenerateItem(entry);
        UpdateItemsColor();
        if (isAtEnd) list.NormalizedPosition = 0;
    }

    void Clear()
    {
        ClearItems();
        constraintsFilter.Clear();
    }

    void GenerateItem(LogData entry)
    {
        if (entry.Message.StartsWith(IGNORE_LOG_PREFIX)) return;
        try
        {
            var row = GenerateItem<LogItem>();
            row.UpdateData(entry, IsCollapsed);
            constraintsFilter.Add(row);
        }
        catch (Exception exception)
        {
            Engine.Log.Error(IGNORE_LOG_PREFIX + exception.Message);
        }
    }
}
