using Orvane;

/// <summary>Offers diamonds for a video, a few times a day. It rests when there is none to see.</summary>
public sealed class RewardAdButton : Component
{
    [Bind] readonly ClipPlayer activeAnimation = null!;
    [Bind] readonly Button button = null!;

    static RewardedAdsRule LevelMapData => App.Models.RemoteConfig.RewardedAdsData.LevelMapData;
    static AdsController Ads => App.Controllers.Ads;

    public static bool IsAdShownMaxTimes() => App.SaveData.GetTodayLevelMapRewardAdsCount() >= LevelMapData.Count;

    protected override void OnCreated()
    {
        button.Clicked += OnClick;
        Object.IsOn = Ads.IsSupported && LevelMapData.Enabled && App.Models.MapProgressManager.MaxDoneLevel >= LevelMapData.StartLevel;
    }

    protected override void OnEnabled() => UpdateAnimation();

    void UpdateAnimation()
    {
        if (Ads.IsRewardedAdAvailable() && !IsAdShownMaxTimes()) activeAnimation.Play(MapButtonMotions.Video);
        else
        {
            activeAnimation.Stop();
            activeAnimation.Sample(MapButtonMotions.Video, 0);
        }
    }

    void OnClick()
    {
        if (Ads.IsOffline)
        {
            UIManager.OpenDialog<NoInternetDialog, AnimateTransition>();
            Log("no_internet");
        }
        else if (IsAdShownMaxTimes()) Refuse(LocalizationFieldKey.cant_watch, "no_ads");
        else Ads.ShowRewardedAd(Reward, () => Refuse(LocalizationFieldKey.not_got_coins_desc, "no_reward"), () => Refuse(LocalizationFieldKey.cant_watch, "no_ads"), () => Log("not_wanted"));
    }

    void Reward()
    {
        App.SaveData.IncrementTodayLevelMapRewardAdsCount();
        GameEconomy.LogMapAdvert(LevelMapData.Reward);
        Log("yes_reward");
        UIManager.OpenDialog<RewardDialog>().Initialize(LevelMapData.Reward);
        UpdateAnimation();
    }

    void Refuse(LocalizationFieldKey why, string name)
    {
        UIManager.OpenDialog<OkDialog>().Initialize(why);
        UpdateAnimation();
        Log(name);
    }

    static void Log(string name) => GameEconomy.LogDialog(StatisticDialogType.RewardedADS_map_icon, name);
}
