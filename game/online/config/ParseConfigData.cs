namespace Orvane;

/// <summary>The server's configuration document: what it tunes for this platform, and what holds for all.</summary>
public sealed class ParseConfigData
{
    const string Platform = "config_android";

    /// <summary>So many levels or hours are as good as any larger number, which stands for never and can't be reckoned with.</summary>
    internal const int Never = 10_000_000;

    readonly Dictionary<string, object?> platform;

    ParseConfigData(Dictionary<string, object?> fullConfig, Dictionary<string, object?> platform) =>
        (FullConfig, this.platform) = (fullConfig, platform);

    /// <summary>The settings that all platforms share, for the offers and events that read their own.</summary>
    public Dictionary<string, object?> FullConfig { get; }

    /// <summary>When the privacy policy changed last, as year, month and day without anything between.</summary>
    public string ppDate => platform.SafeGet("ppDate", "00010101");
    public RewardedAdsData? RewardedAds => Record(platform, "rewardedAds", RewardedAdsData.Parse);
    public RateUsData? RateUs => Record(platform, "rateUs", RateUsData.Parse);
    public CommunityNotificationsData? CommunityNotifications => Record(platform, "communityNotifications", CommunityNotificationsData.Parse);
    public IAPSaleData? IapSale => Record(platform, "iapsale", IAPSaleData.Parse);

    /// <summary>Other games of the makers, without those whose names could do harm in a path or an address.</summary>
    public List<PromoGame> PromoGames =>
    [
        .. Texts("promoGames").Zip(Texts("promoIDs"), static (name, id) => new PromoGame(name, id))
            .Where(static game => GameFiles.IsPlain(game.Name) && GameFiles.IsPlain(game.Id)),
    ];

    public List<DefaultBoostersData> DefaultBoosters => Records(platform, "defaultBoosters", DefaultBoostersData.Parse);

    /// <summary>The same for all platforms.</summary>
    public LuckyBoxConfig? LuckyBoxConfig =>
        FullConfig.GetDictByKey(nameof(LuckyBoxConfig)) is { } section ? LuckyBoxConfig.ParseDict(section) : null;
    public CompetitionConfig.Config? CompetitionEventConfig => Record(FullConfig, nameof(CompetitionEventConfig), CompetitionConfig.Config.Parse);
    public ABFeatureTestingConfig ABFeatureTestingConfig =>
        Record(FullConfig, nameof(ABFeatureTestingConfig), ABFeatureTestingConfig.Parse) ?? new(false, []);
    public DialogsLoggingData? DialogsLogging => Record(FullConfig, "DialogsLoggingData", DialogsLoggingData.Parse);

    /// <summary>-1 when the document names none; the same holds for the other numbers.</summary>
    public int LevelsVersion => platform.SafeGet("levelsVersion", -1);
    public int Version => platform.SafeGet("version", -1);
    public int FullScreenAds => platform.SafeGet("fullscreenAds", -1);
    public int FSAdsInterval => platform.SafeGet("fsAdsInterval", -1);
    public bool TestPushSales => platform.SafeGet("iappushtest", false);
    public bool ForceUpdate => platform.SafeGet("forceupdate", false);

    /// <param name="moment">Such as "gameover".</param>
    public FSAdsItemData? GetFsAds(string moment) => platform.GetDictByKey("fsAds") is { } rules ? Record(rules, moment, FSAdsItemData.Parse) : null;

    /// <summary>Null when the text is no such document.</summary>
    public static ParseConfigData? Parse(string text) =>
        Json.ParseObject(text)?.GetDictByKey("params") is { } full && full.GetDictByKey(Platform) is { } platform ? new(full, platform) : null;

    IEnumerable<string> Texts(string key) => (platform.GetValueOrDefault(key) as List<object?> ?? []).Select(static text => $"{text}");

    /// <summary>A record that lacks something counts as missing.</summary>
    internal static T? Record<T>(Dictionary<string, object?> section, string key, Func<Dictionary<string, object?>, T> parse) where T : class =>
        section.GetDictByKey(key) is { } members ? Read(members, key, parse) : null;

    /// <summary>A list without the records that can't be read.</summary>
    internal static List<T> Records<T>(Dictionary<string, object?> section, string key, Func<Dictionary<string, object?>, T> parse) where T : class =>
    [
        .. (section.GetValueOrDefault(key) as List<object?> ?? []).OfType<Dictionary<string, object?>>()
            .Select(members => Read(members, key, parse)).OfType<T>(),
    ];

    static T? Read<T>(Dictionary<string, object?> members, string key, Func<Dictionary<string, object?>, T> parse) where T : class
    {
        try
        {
            return parse(members.ToDictionary(static member => member.Key, static member => Limit(member.Value)));
        }
        catch (Exception exception) when (exception is KeyNotFoundException or InvalidCastException or FormatException or OverflowException)
        {
            Log.Error($"The configuration's {key} can't be read: {exception.Message}");
            return null;
        }
    }

    static object? Limit(object? value) => value is int or long or decimal or double && Json.Convert<double>(value) > Never ? Never : value;
}
