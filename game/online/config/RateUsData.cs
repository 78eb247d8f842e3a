namespace Orvane;

/// <summary>From which level on, and how often, the player is asked to rate the game.</summary>
public sealed record RateUsData(bool Enabled, int StartLevel, int RepeatLevel)
{
    public static RateUsData Parse(Dictionary<string, object?> data) =>
        new(data.Get<bool>("enabled"), data.Get<int>("start_level"), data.Get<int>("repeat_level"));
}
