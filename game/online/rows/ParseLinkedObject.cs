namespace Orvane;

/// <summary>A row of the server, read by its keys.</summary>
public abstract class ParseLinkedObject(Dictionary<string, object?> parseObject)
{
    public string ObjectId => parseObject.Get<string>("objectId");

    /// <summary>The id of the player whom the row belongs to, or null.</summary>
    public string? PlayerId => parseObject.GetDictByKey("playerId")?.SafeGet<string?>("objectId", null);

    protected T GetValue<T>(string key, T defaultValue) => parseObject.SafeGet(key, defaultValue);
}
