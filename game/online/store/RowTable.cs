using System.Globalization;

namespace Orvane;

/// <summary>The rows of one class.</summary>
sealed class RowTable(List<object?> stored)
{
    const string Id = "objectId";

    readonly List<Dictionary<string, object?>> rows = [.. stored.OfType<Dictionary<string, object?>>()];

    public IReadOnlyList<Dictionary<string, object?>> Rows => rows;

    /// <summary>The rows whose values equal those given; a reference to a row is the same as its id.</summary>
    public List<Dictionary<string, object?>> Find(Dictionary<string, object?> where) =>
        rows.FindAll(row => where.All(condition => IsMet(row, condition.Key, condition.Value)));

    public List<Dictionary<string, object?>> Find(string key, object? value) => Find(new() { [key] = value });

    /// <summary>Returns what the one who made the row hears of it.</summary>
    public Dictionary<string, object?> Add(Dictionary<string, object?> row)
    {
        row[Id] = Guid.NewGuid().ToString("N")[..10];
        row["createdAt"] = TimeUtils.UtcNow.ToString("yyyy-MM-dd'T'HH:mm:ss.fff'Z'", CultureInfo.InvariantCulture);
        rows.Add(row);
        return new() { [Id] = row[Id], ["createdAt"] = row["createdAt"] };
    }

    public void Change(string objectId, Dictionary<string, object?> changes)
    {
        var row = One(objectId);
        foreach (var (key, value) in changes)
            row[key] = value is Dictionary<string, object?> operation && operation.ContainsKey("__op")
                ? row.SafeGet(key, 0) + operation.Get<int>("amount")
                : value;
    }

    public void Remove(string objectId) => rows.Remove(One(objectId));

    /// <summary>Returns how many there were.</summary>
    public int RemoveAll(string key, object? value)
    {
        var old = Find(key, value);
        return rows.RemoveAll(old.Contains);
    }

    public Dictionary<string, object?> One(string objectId) =>
        Find(Id, objectId) is [var row, ..] ? row : throw new RefusedException(101, "Object not found.");

    static bool IsMet(Dictionary<string, object?> row, string key, object? wanted)
    {
        if (key == "$or")
            return ((List<object?>)wanted!)
                .Any(part => ((Dictionary<string, object?>)part!).All(condition => IsMet(row, condition.Key, condition.Value)));
        return Equals(IdOf(row.GetValueOrDefault(key)), IdOf(wanted));
    }

    static object? IdOf(object? value) => (value as Dictionary<string, object?>)?.GetValueOrDefault(Id) ?? value;
}
