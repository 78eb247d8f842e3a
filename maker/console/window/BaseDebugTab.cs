/// <summary>A page of the console.</summary>
public abstract class BaseDebugTab : Component
{
    /// <summary>The rows that the page shows.</summary>
    protected List<TableItem> Items { get; } = [];

    protected override void OnDisabled() => Items.Clear();

    /// <summary>Gives the rows two colours in turn; hidden ones don't count.</summary>
    protected void UpdateItemsColor()
    {
        var isEven = true;
        foreach (var item in Items)
        {
            if (!item.Object.IsOn) continue;
            item.Color = isEven ? DebugColors.EvenRowColor : DebugColors.OddRowColor;
            isEven = !isEven;
        }
    }
}
