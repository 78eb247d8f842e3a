namespace Core.UI;

/// <summary>A screen that is told what it is about right after it was opened.</summary>
public abstract class DataContextScreen<T> : BaseScreen
{
    public T ContextData { get; private set; } = default!;

    public void Initialize(T data)
    {
        ContextData = data;
        OnInitialize();
    }

    protected virtual void OnInitialize() { }
}
