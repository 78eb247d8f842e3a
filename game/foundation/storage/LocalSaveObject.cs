namespace Core;

/// <summary>
/// One value bound to a key of the stored settings: read once when it is made, written whenever it changes. What was never changed isn't stored, so
/// that a new default reaches those who have played before.
/// </summary>
public abstract class LocalSaveObject<T> : IStoredValue
{
    readonly T defaultValue;
    T savedValue;

    protected Settings Settings { get; } = Host.One<Settings>();
    protected string Key { get; }

    public event Action? OnUpdate;

    protected LocalSaveObject(string key, T defaultValue)
    {
        (Key, this.defaultValue) = (key, defaultValue);
        savedValue = GetSavedValue(defaultValue);
    }

    public T Value
    {
        get => savedValue;
        set
        {
            if (Store(value)) OnUpdate.SafeInvoke();
        }
    }

    /// <summary>Changes the value without telling anyone.</summary>
    public void SetValueForced(T value) => Store(value);

    public void Reset() => Value = defaultValue;

    public void Keep() => SetValue(savedValue);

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
