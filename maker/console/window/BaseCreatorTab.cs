/// <summary>A page whose rows are made anew each time it is shown.</summary>
public abstract class BaseCreatorTab : BaseDebugTab
{
    [Bind] readonly DebugItemsCreator itemsCreator = null!;

    protected override void OnEnabled()
    {
        InitData();
        Generate();
    }

    protected override void OnDisabled() => ClearItems();

    protected virtual void InitData() { }

    protected virtual void Generate() { }

    protected T GenerateItem<T>() where T : TableItem, new()
    {
        var item = itemsCreator.Create<T>();
        Items.Add(item);
        return item;
    }

    protected void ClearItems()
    {
        Items.Clear();
        itemsCreator.Clear();
    }
}
