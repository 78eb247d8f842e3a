/// <summary>Adverts. Where there are none, whoever asks for one hears so.</summary>
public sealed class AdsController
{
    /// <summary>There are adverts at all; without them nothing that needs one is offered.</summary>
    public bool IsSupported => AdsService.Current.IsSupported;

    /// <summary>Adverts that nobody has asked for are shown between levels, so that it is worth something to be rid of them.</summary>
    public bool HasInterstitials => false;

    public bool IsRewardedAdAvailable() => AdsService.Current.IsRewardedAdReady;

    public bool IsRewardedAdOnPreDefeatEnabled() => false;

    /// <summary>Exactly one of the callbacks is called.</summary>
    public void ShowRewardedAd(Action onRewardGranted, Action onRewardDeclined, Action onRewardUnavailable) => AdsService.Current.ShowRewardedAd(isSeen =>
    {
        if (isSeen is not { } toTheEnd) onRewardUnavailable();
        else if (toTheEnd) onRewardGranted();
        else onRewardDeclined();
    });

    public void ShowAdOnComplete(bool win) { }
}
