namespace Orvane;

/// <summary>How often a day a rewarded video is offered at one place, from which level on, and for how many diamonds.</summary>
public sealed record RewardedAdsRule(bool Enabled, int Count = 0, int Reward = 0, int StartLevel = 0)
{
    public static RewardedAdsRule Parse(Dictionary<string, object?> data) =>
        new(data.Get<bool>("enabled"), data.Get<int>("count"), data.Get<int>("reward"), data.Get<int>("startLevel"));
}
