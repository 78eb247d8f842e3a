/// <summary>
/// Diamonds for a scene, as the buttons on the map and in the continue offer give them: the way there, and what is said when nothing comes of it.
/// </summary>
public sealed class RewardedAdOffer(StatisticDialogType place, StatisticLogLocations location)
{
    /// <summary>Raised when the offer may have changed.</summary>
    public event Action? Ended;

    static AdsController Ads => App.Controllers.Ads;

    /// <param name="isOpen">Another one may be seen today.</param>
    /// <param name="onGranted">Counts it, before the diamonds are given.</param>
    public void Take(bool isOpen, int diamonds, Action onGranted)
    {
        if (Ads.IsOffline)
        {
            UIManager.OpenDialog<NoInternetDialog, AnimateTransition>();
            Log("no_internet");
        }
        else if (!isOpen) Refuse(LocalizationFieldKey.cant_watch, "no_ads");
        else
            Ads.ShowRewardedAd(Give, () => Refuse(LocalizationFieldKey.not_got_coins_desc, "no_reward"),
                () => Refuse(LocalizationFieldKey.cant_watch, "no_ads"), () => Log("not_wanted"));

        void Give()
        {
            onGranted();
            GameEconomy.LogAdvert(location, diamonds);
            Log("yes_reward");
            UIManager.OpenDialog<RewardDialog>().Initialize(diamonds);
            Ended.SafeInvoke();
        }
    }

    void Refuse(LocalizationFieldKey why, string name)
    {
        OkDialog.Tell(why);
        Log(name);
        Ended.SafeInvoke();
    }

    void Log(string name) => GameEconomy.LogDialog(place, name);
}
