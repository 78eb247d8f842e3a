/// <summary>Offers diamonds for a video, a few times a day. It rests when there is none to see.</summary>
public sealed class RewardAdButton : Component
{
    [Bind] readonly ClipPlayer activeAnimation = null!;
    [Bind] readonly Button button = null!;
    [Bind] readonly SceneObject free = null!;

    readonly RewardedAdOffer offer = new(StatisticDialogType.RewardedADS_map_icon, StatisticLogLocations.LEVEL_MAP);

    static RewardedAdsRule LevelMapData => App.Models.RemoteConfig.RewardedAdsData.LevelMapData;
    static AdsController Ads => App.Controllers.Ads;

    public static bool IsAdShownMaxTimes() => App.SaveData.GetTodayLevelMapRewardAdsCount() >= LevelMapData.Count;

    protected override void OnCreated()
    {
        button.Clicked += OnClick;
        offer.Ended += UpdateAnimation;
        Object.IsOn = Ads.IsSupported && LevelMapData.Enabled && App.Models.MapProgressManager.MaxDoneLevel >= LevelMapData.StartLevel;
    }

    protected override void OnEnabled() => UpdateAnimation();

    /// <summary>The next day begins while the map is open.</summary>
    protected override void OnUpdate()
    {
        if (free.IsOn == IsAdShownMaxTimes()) UpdateAnimation();
    }

    void UpdateAnimation()
    {
        free.IsOn = !IsAdShownMaxTimes();
        if (free.IsOn && Ads.IsRewardedAdAvailable()) activeAnimation.Play(MapButtonMotions.Video);
        else
        {
            activeAnimation.Stop();
            activeAnimation.Sample(MapButtonMotions.Video, 0);
        }
    }

    void OnClick() => offer.Take(!IsAdShownMaxTimes(), LevelMapData.Reward, App.SaveData.IncrementTodayLevelMapRewardAdsCount);
}
