namespace Orvane;

/// <summary>The server's answer to a new row.</summary>
public sealed class CreateParseObjectResult(Dictionary<string, object?> reply) : ParseLinkedObject(reply)
{
    public DateTime CreatedTime => GetValue("createdAt", DateTime.MinValue);

    /// <summary>Null when the reply names no row.</summary>
    public static CreateParseObjectResult? ParseJSON(string text) => Json.ParseObject(text) is { } reply && HasId(reply) ? new(reply) : null;
}
