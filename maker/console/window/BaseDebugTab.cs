/// <summary>A page of the console.</summary>
public abstract class BaseDebugTab : Component
{
    /// <summary>The rows that the page shows.</summary>
    protected List<TableItem> Items { get; } = [];

    protected override void OnDisabled() => Items.Clear();

    /// <summary>Gives the rows two colours in turn.</summary>
    protected void UpdateItemsColor()
    {
        for (var i = 0; i < Items.Count; i++) Items[i].Color = i % 2 == 0 ? DebugColors.EvenRowColor : DebugColors.OddRowColor;
    }
}
