namespace Orvane;

/// <summary>The places where rewarded videos are offered. What the server said last holds until it says something else.</summary>
public sealed record RewardedAdsData(RewardedAdsRule LevelMapData, RewardedAdsRule? PreDefeatData)
{
    const string LEVEL_MAP_SAVE_KEY = "RewardedAdsData.LEVEL_MAP_SAVE_KEY";
    const string PRE_LEVEL_SAVE_KEY = "RewardedAdsData.PRE_LEVEL_SAVE_KEY";
    const string PRE_DEFEAT_SAVE_KEY = "RewardedAdsData.PRE_DEFEAT_SAVE_KEY";

    /// <summary>Whether a box with a bomb stands before the levels. No server says so: makers try it out, and it stays as they left it.</summary>
    public RewardedAdsRule PreLevelData { get; private set; } = Saved(PRE_LEVEL_SAVE_KEY) ?? new(false);

    public void OfferBeforeLevels(bool enabled)
    {
        PreLevelData = new(enabled);
        Save(PRE_LEVEL_SAVE_KEY, PreLevelData);
    }

    public static RewardedAdsData Parse(Dictionary<string, object?> data)
    {
        var levelMap = RewardedAdsRule.Parse(data.Get<Dictionary<string, object?>>("levelMap"));
        var preDefeat = data.GetDictByKey("preDefeat") is { } rule ? RewardedAdsRule.Parse(rule) : null;
        Save(LEVEL_MAP_SAVE_KEY, levelMap);
        if (preDefeat != null) Save(PRE_DEFEAT_SAVE_KEY, preDefeat);
        return new(levelMap, preDefeat);
    }

    /// <summary>The rules that hold before the server has spoken: those it gave last, or the built-in ones.</summary>
    public static RewardedAdsData DefaultData() =>
        new(Saved(LEVEL_MAP_SAVE_KEY) ?? new(true, 3, 50), Saved(PRE_DEFEAT_SAVE_KEY) ?? new(true, 2, 100, 1));

    static void Save(string key, RewardedAdsRule rule) => Host.One<Settings>().Set(key, Json.Write(rule));

    static RewardedAdsRule? Saved(string key) => Json.Read<RewardedAdsRule>(Host.One<Settings>().GetText(key));
}
