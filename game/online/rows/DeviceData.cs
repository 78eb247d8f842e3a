namespace Orvane;

/// <summary>A device on which the game is installed.</summary>
public sealed class DeviceData(Dictionary<string, object?> row) : ParseLinkedObject(row)
{
    /// <summary>The rows in a function's reply, or null when it is no such reply.</summary>
    public static List<DeviceData>? ParseJSON(string text) => ReadRows(text, "result", static row => new DeviceData(row));
}
