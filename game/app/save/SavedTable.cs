/// <summary>Numbers by key, none below 0, stored as one list of keys and one of numbers.</summary>
/// <param name="most">A higher number can only come from a damaged store.</param>
sealed class SavedTable(string keysName, string valuesName, int most = 4_000_000)
{
    readonly Dictionary<string, int> entries = [];

    /// <summary>0 for a key that is not there.</summary>
    public int this[string key]
    {
        get => entries.GetValueOrDefault(key);
        set => entries[key] = value;
    }

    public IReadOnlyCollection<int> Values => entries.Values;

    public void RemoveAll(string keyStart)
    {
        foreach (var key in entries.Keys.Where(key => key.StartsWith(keyStart, StringComparison.Ordinal)).ToList()) entries.Remove(key);
    }

    public void Write(Settings settings)
    {
        settings.Set(keysName, entries.Keys);
        settings.Set(valuesName, entries.Values);
    }

    /// <summary>A damaged store may hold keys twice, or fewer numbers than keys; what fits together is kept.</summary>
    public void Read(Settings settings)
    {
        entries.Clear();
        var (keys, numbers) = (settings.GetTexts(keysName), settings.GetNumbers(valuesName));
        for (var i = 0; i < Math.Min(keys.Count, numbers.Count); i++) entries.TryAdd(keys[i], Math.Clamp(numbers[i], 0, most));
    }

    public void Clear(Settings settings)
    {
        entries.Clear();
        settings.Remove(keysName);
        settings.Remove(valuesName);
    }
}
