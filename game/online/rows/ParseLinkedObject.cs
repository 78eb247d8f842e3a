namespace Orvane;

/// <summary>A row of the server, read by its keys. A value of another kind counts as missing.</summary>
public abstract class ParseLinkedObject(Dictionary<string, object?> parseObject)
{
    const string Id = "objectId";

    public string ObjectId => GetValue(Id, "");

    /// <summary>The id of the player whom the row belongs to, or null.</summary>
    public string? PlayerId => parseObject.GetDictByKey("playerId")?.GetValueOrDefault(Id) as string;

    /// <summary>The rows that a reply lists under this key. Null when it is no such reply: a row that has no id is no row.</summary>
    protected static List<T>? ReadRows<T>(string text, string key, Func<Dictionary<string, object?>, T> read)
    {
        if (Json.ParseObject(text)?.GetValueOrDefault(key) is not List<object?> entries) return null;
        var rows = entries.OfType<Dictionary<string, object?>>().Where(HasId).ToList();
        return rows.Count == entries.Count ? rows.ConvertAll(row => read(row)) : null;
    }

    protected static bool HasId(Dictionary<string, object?> row) => row.GetValueOrDefault(Id) is string { Length: > 0 };

    protected T GetValue<T>(string key, T defaultValue) => parseObject.SafeGet(key, defaultValue);
}
