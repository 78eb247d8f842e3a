namespace Orvane;

/// <summary>Whether the server wants to know which dialogs are shown, and of which kinds; without a list, of all.</summary>
public sealed record DialogsLoggingData(bool Enabled, IReadOnlyList<string> EnabledLogTypes)
{
    public static DialogsLoggingData Parse(Dictionary<string, object?> data) =>
        new(data.Get<bool>("DialogsLogging"), [.. (data.GetValueOrDefault("dialogTypesToLog") as List<object?> ?? []).OfType<string>()]);
}
