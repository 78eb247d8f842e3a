/// <summary>Adverts. A desktop has none, and whoever asks for one hears so.</summary>
public sealed class AdsController
{
    public bool IsRewardedAdAvailable() => false;

    public bool IsRewardedAdOnPreDefeatEnabled() => false;

    /// <summary>Exactly one of the callbacks is called.</summary>
    public void ShowRewardedAd(Action onRewardGranted, Action onRewardDeclined, Action onRewardUnavailable) => onRewardUnavailable();

    public void ShowAdOnComplete(bool win) { }
}
