namespace Orvane;

/// <summary>A test that splits players into groups, each of which sees another variant of something.</summary>
/// <param name="Groups">How many there are.</param>
/// <param name="Versions">The versions of the game that take part.</param>
/// <param name="GroupForAll">The variant that everybody gets; 0 or less while it is still being tried.</param>
public sealed record ABTestData(
    string Name, int Id, int Groups, bool OnlyForNewUsers, IReadOnlyList<long> Versions, DateTime StartTime, DateTime EndTime, int GroupForAll)
{
    public static ABTestData Parse(Dictionary<string, object?> data) => new(
        data.Get<string>("name"), data.Get<int>("id"), data.Get<int>("groups"), data.Get<bool>("onlyForNewUsers"),
        [.. (data.GetValueOrDefault("versionsAndroid") as List<object?> ?? []).Select(Json.Convert<long>)],
        ParseDateHelper.GetTime(data.Get<string>("startTime")), ParseDateHelper.GetTime(data.Get<string>("endTime"), DateTime.MaxValue),
        data.SafeGet("groupForAll", -1));

    /// <param name="playerSince">When the server made the player.</param>
    public bool IsOpenTo(DateTime playerSince) =>
        Versions.Contains(BuildConfig.VersionInt) && (!OnlyForNewUsers || playerSince > StartTime) && StartTime <= TimeUtils.UtcNow
            && TimeUtils.UtcNow <= EndTime;
}
