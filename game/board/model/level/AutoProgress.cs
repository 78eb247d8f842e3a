namespace Loc.Models.Progress;

/// <summary>A counter for each key; what was never counted is 0.</summary>
public sealed class AutoProgress<T> where T : notnull
{
    readonly Dictionary<T, int> data = [];

    public void Increment(T key) => data[key] = Total(key) + 1;

    public int Total(T key) => data.GetValueOrDefault(key);

    public void Clear() => data.Clear();
}
