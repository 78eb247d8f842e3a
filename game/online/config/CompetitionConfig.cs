using System.Globalization;

namespace Gameplay.Competition;

/// <summary>All contests that the server knows, in its order.</summary>
public sealed partial class CompetitionConfig
{
    public const string DATA_TABLE_NAME = "CompetitionConfig";

    const string SAVE_DATA_KEY = "Config.Competition.Data";

    CompetitionConfig(IEnumerable<Dictionary<string, object?>> rows)
    {
        foreach (var row in rows)
            try
            {
                var data = new Data(row);
                if (this[data.eventId] == null) Configs.Add(data);
            }
            catch (Exception exception) when (exception is KeyNotFoundException or FormatException or InvalidCastException or OverflowException)
            {
                Log.Error($"A contest can't be read: {exception.Message}");
            }
        Configs.RemoveAll(static data => BuildConfig.VersionInt < data.androidMinVersion);
    }

    public List<Data> Configs { get; } = [];

    /// <summary>The contest that runs now, if any does.</summary>
    public Data? ActiveData => Configs.Find(static data => data.startDate <= ServerTime.UtcNow && ServerTime.UtcNow < data.endDate);

    public Data? this[int eventId] => Configs.Find(data => data.eventId == eventId);

    /// <summary>Null when the text is no answer of the server. Only one that can be read replaces the copy that the next start begins with.</summary>
    public static CompetitionConfig? Read(string parseResult)
    {
        if (Json.ParseObject(parseResult)?.GetValueOrDefault("results") is not List<object?> rows) return null;
        Host.One<Settings>().Set(SAVE_DATA_KEY, parseResult);
        return new(rows.OfType<Dictionary<string, object?>>());
    }

    public static CompetitionConfig? LoadLocal() => Read(Host.One<Settings>().GetText(SAVE_DATA_KEY));

    public static void Clear() => Host.One<Settings>().Set(SAVE_DATA_KEY, "");

    static DateTime Date(Dictionary<string, object?> row, string key) => DateTime.Parse(
        row.GetDictByKey(key)?.Get<string>("iso") ?? throw new FormatException($"{key} is no date."), CultureInfo.InvariantCulture,
        DateTimeStyles.AdjustToUniversal | DateTimeStyles.AssumeUniversal);
}
