/// <summary>Stored values by number, each made when it is first asked for.</summary>
public sealed class LocalSaveCollection<T>(Func<int, LocalSaveObject<T>> make)
{
    readonly Dictionary<int, LocalSaveObject<T>> savedObjects = [];

    public T this[int index]
    {
        get => Member(index).Value;
        set => Member(index).Value = value;
    }

    /// <summary>Changes those that have been asked for in this run.</summary>
    public void SetAll(T value)
    {
        foreach (var member in savedObjects.Values) member.Value = value;
    }

    LocalSaveObject<T> Member(int index)
    {
        if (!savedObjects.TryGetValue(index, out var member)) savedObjects[index] = member = make(index);
        return member;
    }
}
