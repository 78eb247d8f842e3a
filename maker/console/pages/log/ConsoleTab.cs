/// <summary>The page with the captured log. It follows the log while it is shown.</summary>
public sealed class ConsoleTab : BaseCreatorTab
{
    /// <summary>The console's own errors begin like this: showing them could fail in the same way, without end.</summary>
    public const string IGNORE_LOG_PREFIX = "!ignore_log!";

    /// <summary>More rows would make the window slow. A search goes through the whole log all the same.</summary>
    const int MostRows = 300;

    [Bind] readonly ConstraintsPanel constraintsPanel = null!;
    [Bind] readonly InfoButton recordButton = null!;
    [Bind] readonly Button clearButton = null!;
    [Bind("itemsCreator")] readonly ScrollView list = null!;

    ConstraintData constraint = new();

    static LogList Log => DebugTools.Model.LogList;

    protected override void OnCreated()
    {
        recordButton.IsActive = DebugTools.Model.IsActiveLogger = true;
        recordButton.Button.Clicked += OnRecordClick;
        clearButton.Clicked += Log.Clear;
        constraintsPanel.Initialize();
        constraintsPanel.ChangeConstractionEvent += Generate;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Log.LogEvent += Add;
        Log.ClearEvent += ClearItems;
    }

    protected override void OnDisabled()
    {
        Log.LogEvent -= Add;
        Log.ClearEvent -= ClearItems;
        base.OnDisabled();
    }

    /// <summary>The newest lines are at the end, so the list begins there.</summary>
    protected override void Generate()
    {
        ClearItems();
        constraint = constraintsPanel.GetConstraint();
        foreach (var entry in Log.GetList(constraint.CollapseActive).Where(IsWanted).TakeLast(MostRows).ToList()) GenerateItem(entry);
        UpdateItemsColor();
        list.NormalizedPosition = 0;
    }

    void OnRecordClick() => DebugTools.Model.IsActiveLogger = recordButton.Toggle();

    /// <summary>A reader at the newest line stays there; one who has scrolled back is not disturbed.</summary>
    void Add(LogData entry)
    {
        // Of a collapsed log only the first of equal lines has a row, and a number.
        if (!IsWanted(entry) || constraint.CollapseActive && entry.Count == 0) return;
        var isAtEnd = list.Offset >= list.Length - 1;
        if (isAtEnd && Items.Count >= 2 * MostRows)
        {
            Generate();
            return;
        }
        GenerateItem(entry);
        UpdateItemsColor();
        if (isAtEnd) list.NormalizedPosition = 0;
    }

    bool IsWanted(LogData entry) => constraint.Allows(entry) && !entry.Message.StartsWith(IGNORE_LOG_PREFIX);

    /// <summary>Code that writes into the log must not suffer from the console.</summary>
    void GenerateItem(LogData entry)
    {
        try
        {
            GenerateItem<LogItem>().UpdateData(entry, constraint.CollapseActive);
        }
        catch (Exception exception)
        {
            Engine.Log.Error(IGNORE_LOG_PREFIX + exception.Message);
        }
    }
}
