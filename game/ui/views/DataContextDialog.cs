namespace Core.UI;

/// <summary>A dialog that is told what it is about right after it was opened.</summary>
public abstract class DataContextDialog<T> : BaseDialog
{
    public T ContextData { get; private set; } = default!;

    public void Initialize(T data)
    {
        ContextData = data;
        OnInitialize();
    }

    protected virtual void OnInitialize() { }
}
