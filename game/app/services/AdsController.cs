/// <summary>Adverts. Where there are none, whoever asks for one hears so.</summary>
public sealed class AdsController
{
    static AdsService Service => AdsService.Current;

    /// <summary>Adverts that nobody has asked for are shown between levels, so that it is worth something to be rid of them.</summary>
    public bool HasInterstitials => false;

    /// <summary>There are adverts at all; without them nothing that needs one is offered.</summary>
    public bool IsSupported => Service.IsSupported;

    /// <summary>Quorra and Bizzle play their little scenes.</summary>
    public bool HasScenes => Service is SceneAds;

    /// <summary>Nothing can be shown before the player is online again.</summary>
    public bool IsOffline => Service.NeedsNetwork && !Host.One<Device>().IsOnline;

    public bool IsRewardedAdAvailable() => Service.IsRewardedAdReady;

    /// <summary>Who is out of moves may earn diamonds for more of them, a few times a day.</summary>
    public bool IsRewardedAdOnPreDefeatEnabled() => IsRewardedAdAvailable() && App.Models.RemoteConfig.RewardedAdsData.PreDefeatData is { Enabled: true } rule
        && App.Models.MapProgressManager.MaxDoneLevel >= rule.StartLevel && App.SaveData.GetTodayPreDefeatRewardAdsCount() < rule.Count;

    /// <summary>Exactly one of the callbacks is called, in a later step.</summary>
    /// <param name="onNotWanted">The player was asked, and would rather not: there is nothing to say about it.</param>
    public void ShowRewardedAd(Action onRewardGranted, Action onRewardDeclined, Action onRewardUnavailable, Action? onNotWanted = null)
    {
        var request = new AdRequest(outcome => (outcome switch
        {
            AdOutcome.Granted => onRewardGranted,
            AdOutcome.Declined => onRewardDeclined,
            AdOutcome.NotWanted => onNotWanted,
            _ => onRewardUnavailable,
        })?.Invoke());
        if (IsOffline || !IsRewardedAdAvailable()) request.End(AdOutcome.Unavailable);
        else Service.ShowRewardedAd(request);
    }

    public void ShowAdOnComplete(bool win) { }
}
