/// <summary>Adverts. Where there are none, every request is told so.</summary>
public sealed partial class AdsController
{
    static AdsService Service => AdsService.Current;

    /// <summary>The makers see how the game bears it when nothing can be shown.</summary>
    public bool CheatEnhanceAdUnavailable { get; set; }

    public bool HasInterstitials => Service.HasInterstitials || AppConfig.CrossPromoEnabled;

    /// <summary>There are adverts at all; without them nothing that needs one is offered.</summary>
    public bool IsSupported => Service.IsSupported;

    /// <summary>Quorra and Bizzle play their little scenes.</summary>
    public bool HasScenes => Service is SceneAds;

    /// <summary>Nothing can be shown before the player is online again.</summary>
    public bool IsOffline => Service.NeedsNetwork && !Host.One<Device>().IsOnline;

    public bool IsRewardedAdAvailable() => Service.IsRewardedAdReady && !CheatEnhanceAdUnavailable;

    /// <summary>Who is out of moves may earn diamonds for more of them, a few times a day.</summary>
    public bool IsRewardedAdOnPreDefeatEnabled() =>
        IsRewardedAdAvailable() && App.Models.RemoteConfig.RewardedAdsData.PreDefeatData is { Enabled: true } rule
        && App.Models.MapProgressManager.MaxDoneLevel >= rule.StartLevel && App.SaveData.GetTodayPreDefeatRewardAdsCount() < rule.Count;

    /// <summary>Exactly one of the callbacks is called, in a later step.</summary>
    /// <param name="onNotWanted">The player was asked, and would rather not: there is nothing to say about it.</param>
    public void ShowRewardedAd(Action? onRewardGranted, Action? onRewardDeclined, Action? onRewardUnavailable, Action? onNotWanted = null)
    {
        var request = new AdRequest(outcome =>
        {
            if (outcome is AdOutcome.Granted or AdOutcome.Declined) ReportWatched();
            (outcome switch
            {
                AdOutcome.Granted => onRewardGranted,
                AdOutcome.Declined => onRewardDeclined,
                AdOutcome.NotWanted => onNotWanted,
                _ => onRewardUnavailable,
            })?.Invoke();
        });
        if (IsOffline || !IsRewardedAdAvailable()) request.End(AdOutcome.Unavailable);
        else Service.ShowRewardedAd(request);
    }

    /// <summary>A level has ended, and its result is on the screen. True when an advert came.</summary>
    public bool ShowAdOnComplete(bool win) =>
        ShowInterstitial(win ? App.Models.AdsConfig.CompleteLevelAdsData : App.Models.AdsConfig.GameoverAdsData);

    /// <summary>Nobody who has paid sees one, nor who is new, and never two in a short time.</summary>
    bool ShowInterstitial(FSAdsItemData? rule)
    {
        var config = App.Models.AdsConfig;
        if (rule == null || App.Models.User.IsPaidUser || App.Models.MapProgressManager.MaxDoneLevel < config.FullScreenAddFromLevel) return false;
        if (rule.NotOnFirst && App.Models.Settings.IsFirstLaunch) return false;
        var pause = TimeSpan.FromSeconds(config.FSAdsInterval >= 0 ? config.FSAdsInterval : rule.Interval);
        App.SaveData.LastInterstitialAdTime.Limit(TimeUtils.UtcNow);
        if (TimeUtils.UtcNow - App.SaveData.LastInterstitialAdTime.Value <= pause) return false;
        if (!(rule.HasEnhance && Service.ShowInterstitial()) && !(rule.IsCrossPromo && ShowPromoInterstitial())) return false;
        App.SaveData.LastInterstitialAdTime.Value = TimeUtils.UtcNow;
        ReportWatched();
        return true;
    }

    static void ReportWatched() => App.Controllers.StatisticController.LogEvent("ad_watched");
}
