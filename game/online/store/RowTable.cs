using System.Globalization;

namespace Orvane;

/// <summary>Rows of one class, which are found by equal values.</summary>
sealed class RowTable
{
    readonly List<Dictionary<string, object?>> rows = [];

    public IReadOnlyList<Dictionary<string, object?>> Rows => rows;

    public void Load(List<object?> stored) => rows.AddRange(stored.OfType<Dictionary<string, object?>>());

    public List<Dictionary<string, object?>> Find(Dictionary<string, object?> where) =>
        rows.FindAll(row => where.All(condition => IsSame(row.GetValueOrDefault(condition.Key), condition.Value)));

    public Dictionary<string, object?> Add(Dictionary<string, object?> row)
    {
        row["objectId"] = Guid.NewGuid().ToString("N")[..10];
        row["createdAt"] = TimeUtils.UtcNow.ToString("yyyy-MM-dd'T'HH:mm:ss.fff'Z'", CultureInfo.InvariantCulture);
        rows.Add(row);
        return new() { ["objectId"] = row["objectId"], ["createdAt"] = row["createdAt"] };
    }

    /// <summary>Null when there is no such row.</summary>
    public Dictionary<string, object?>? Change(string objectId, Dictionary<string, object?> changes)
    {
        if (Find(new() { ["objectId"] = objectId }) is not [var row, ..]) return null;
        foreach (var (key, value) in changes)
            row[key] = value is Dictionary<string, object?> operation && operation.SafeGet("__op", "") == "Increment"
                ? row.SafeGet(key, 0) + operation.Get<int>("amount")
                : value;
        return [];
    }

    public Dictionary<string, object?> Remove(string key, object? value)
    {
        rows.RemoveAll(row => IsSame(row.GetValueOrDefault(key), value));
        return [];
    }

    /// <summary>A reference to a row is the same as that row's id.</summary>
    static bool IsSame(object? value, object? wanted) =>
        Equals((value as Dictionary<string, object?>)?.GetValueOrDefault("objectId") ?? value, (wanted as Dictionary<string, object?>)?.GetValueOrDefault("objectId") ?? wanted);
}
