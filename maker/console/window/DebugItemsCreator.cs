/// <summary>Hands out the rows of a page, and keeps those that are not needed for the next time.</summary>
public sealed class DebugItemsCreator : Component
{
    readonly List<SceneObject> list = [];

    [Bind] readonly SceneObject container = null!, cacheContainer = null!;
    [Bind] readonly Template item = null!;

    public T Create<T>() where T : TableItem, new()
    {
        var row = cacheContainer.Children.FirstOrDefault() ?? CreateItem();
        var made = Binder.Attach<T>(row);
        row.Reparent(container);
        list.Add(row);
        return made;
    }

    public void Clear()
    {
        foreach (var row in list) row.Reparent(cacheContainer);
        list.Clear();
    }

    /// <summary>Made among the spare rows, which are off, so that it wakes only with its component.</summary>
    SceneObject CreateItem()
    {
        var row = item.Copy(cacheContainer);
        row.Name = $"Item [{list.Count}]";
        return row;
    }
}
