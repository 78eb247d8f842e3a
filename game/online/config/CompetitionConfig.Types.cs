namespace Gameplay.Competition;

public sealed partial class CompetitionConfig
{
    /// <summary>One contest: what is collected, from when to when, and the prizes of the first places.</summary>
    public sealed class Data(Dictionary<string, object?> row)
    {
        public int eventId { get; } = row.Get<int>("eventId");
        public DateTime startDate { get; } = Date(row, "startAt");
        public DateTime endDate { get; } = Date(row, "endAt");

        /// <summary>1 to 7 are the sweets' colours, 10 is the winged sweet.</summary>
        public int element { get; } = row.Get<int>("element");

        public IReadOnlyList<Reward> rewards { get; } =
        [
            .. row.Get<List<object?>>("rewards").Select(Json.Convert<Dictionary<string, object?>>)
                .Select(static prize => new Reward(prize.SafeGet("wand", 0), prize.SafeGet("bomb", 0), prize.SafeGet("music", 0))),
        ];

        public int androidMinVersion { get; } = row.SafeGet("androidMinVersion", 0);

        public TimeSpan Left => endDate - ServerTime.UtcNow;
    }

    /// <summary>So many boosters of each kind.</summary>
    public sealed record Reward(int wand, int bomb, int music);

    /// <summary>Whether there are contests at all, from which level on, and how many players the table shows.</summary>
    public sealed record Config(bool enabled, int maxDoneLevel, int maxCount)
    {
        const string Key = "Config.Competition.Config";

        public static Config Parse(Dictionary<string, object?> section) =>
            new(section.Get<bool>("enabled"), section.Get<int>("maxDoneLevel"), section.Get<int>("maxCount"));

        public void Save() => Host.One<Settings>().Set(Key, Json.Write(this));

        public static Config? LoadSaved() => Json.Read<Config>(Host.One<Settings>().GetText(Key));

        public static void Clear() => Host.One<Settings>().Set(Key, "");
    }
}
