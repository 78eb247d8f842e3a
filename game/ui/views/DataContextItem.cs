namespace Core.UI;

/// <summary>A part of a view that shows one value, and may have parts of its own that show the same.</summary>
public abstract class DataContextItem<T> : BaseViewItem
{
    readonly List<DataContextItem<T>> panels = [];

    public T ContextData { get; private set; } = default!;

    public void Initialize(T data)
    {
        ContextData = data;
        foreach (var panel in panels) panel.Initialize(data);
        OnInitialize();
    }

    [Spare] public void AddContextPanel(DataContextItem<T> child) => panels.Add(child);

    protected virtual void OnInitialize() { }
}
