namespace Orvane;

/// <summary>A device on which the game is installed.</summary>
public sealed class DeviceData(Dictionary<string, object?> row) : ParseLinkedObject(row)
{
    /// <summary>The rows in a function's reply, or null when it is no such reply.</summary>
    public static List<DeviceData>? ParseJSON(string text) =>
        (Json.ParseObject(text)?.GetValueOrDefault("result") as List<object?>)?.OfType<Dictionary<string, object?>>().Select(row => new DeviceData(row)).ToList();
}
