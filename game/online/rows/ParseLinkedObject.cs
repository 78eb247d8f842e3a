namespace Orvane;

/// <summary>A row of the server, read by its keys.</summary>
public abstract class ParseLinkedObject(Dictionary<string, object?> parseObject)
{
    public string ObjectId => parseObject.Get<string>("objectId");

    /// <summary>The id of the player whom the row belongs to, or null.</summary>
    public string? PlayerId => parseObject.GetDictByKey("playerId")?.SafeGet<string?>("objectId", null);

    /// <summary>The rows that a reply lists under this key, or null when it is no such reply.</summary>
    protected static List<T>? ReadRows<T>(string text, string key, Func<Dictionary<string, object?>, T> read) =>
        (Json.ParseObject(text)?.GetValueOrDefault(key) as List<object?>)?.OfType<Dictionary<string, object?>>().Select(read).ToList();

    protected T GetValue<T>(string key, T defaultValue) => parseObject.SafeGet(key, defaultValue);
}
