namespace Core;

/// <summary>A value that tells its subscribers when it changes.</summary>
public class ActiveData<T>(T defaultValue)
{
    T value = defaultValue;
    Action<T>? updated;

    /// <summary>Raised with the new value, only when it differs from the old one.</summary>
    public event Action<T>? UpdateEvent { add => updated = updated.With(value); remove => updated -= value; }

    public virtual T Value
    {
        get => value;
        set
        {
            if (EqualityComparer<T>.Default.Equals(this.value, value)) return;
            this.value = value;
            updated.SafeInvoke(value);
        }
    }
}
