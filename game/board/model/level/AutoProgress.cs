namespace Loc.Models.Progress;

/// <summary>A counter for each key; what was never counted is 0.</summary>
public sealed class AutoProgress<T> where T : notnull
{
    readonly Dictionary<T, int> data = [];

    public void Increment(T key) => data[key] = Total(key) + 1;

    public int Total(T key) => data.GetValueOrDefault(key);

    public void Clear() => data.Clear();

    /// <summary>Returns an action that sets all counters back to where they stand now.</summary>
    public Action Keep()
    {
        var kept = data.ToArray();
        return () =>
        {
            data.Clear();
            foreach (var (key, count) in kept) data[key] = count;
        };
    }
}
