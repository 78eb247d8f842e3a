/// <summary>One value bound to a key of the stored settings: read once when it is made, written whenever it changes.</summary>
public abstract class LocalSaveObject<T> : IStoredValue
{
    readonly T defaultValue;
    T savedValue = default!;

    protected Settings Settings { get; } = Host.One<Settings>();
    protected string Key { get; }

    public event Action? OnUpdate;

    protected LocalSaveObject(string key, T defaultValue)
    {
        (Key, this.defaultValue) = (key, defaultValue);
        SetValueForced(GetSavedValue(defaultValue));
    }

    public T Value
    {
        get => savedValue;
        set
        {
            if (Store(value)) OnUpdate?.Invoke();
        }
    }

    /// <summary>Changes the value without telling anyone.</summary>
    public void SetValueForced(T value) => Store(value);

    public void Reset() => Value = defaultValue;

    /// <summary>What the settings hold, or the default when they hold nothing of this kind.</summary>
    protected abstract T GetSavedValue(T defaultValue);

    protected abstract void SetValue(T newValue);

    bool Store(T value)
    {
        if (EqualityComparer<T>.Default.Equals(savedValue, value)) return false;
        savedValue = value;
        SetValue(value);
        return true;
    }
}
