namespace Core;

/// <summary>Stored values whose keys follow from a number. Each is read when it is first asked for.</summary>
public sealed class LocalSaveCollection<T>(Func<int, LocalSaveObject<T>> make)
{
    readonly Dictionary<int, LocalSaveObject<T>> savedObjects = [];

    /// <summary>What was set is stored, also when it equals the default: a new default doesn't change it any more.</summary>
    public T this[int index]
    {
        get => Get(index).Value;
        set
        {
            var saved = Get(index);
            saved.Value = value;
            saved.Keep();
        }
    }

    LocalSaveObject<T> Get(int index) => savedObjects.TryGetValue(index, out var known) ? known : savedObjects[index] = make(index);
}
