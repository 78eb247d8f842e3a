/// <summary>Shows and hides the rows of the log page.</summary>
public sealed class ConstraintsFilter
{
    readonly List<LogItem> items = [];

    public ConstraintData Constraint
    {
        get;
        set
        {
            field = value;
            items.ForEach(UpdateItemVisible);
        }
    } = new();

    public void Add(LogItem item)
    {
        items.Add(item);
        UpdateItemVisible(item);
    }

    public void Clear() => items.Clear();

    /// <summary>A repeated line of a collapsed log only raises the number of its row.</summary>
    public bool NeedAdd(LogData data) => !Constraint.CollapseActive || !items.Exists(item => item.Data.IsSame(data));

    void UpdateItemVisible(LogItem item) => item.Object.IsOn = Constraint.Allows(item.Data);
}
