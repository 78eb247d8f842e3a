/// <summary>Stands between the choice of a level and its start. A level that is still there stands still below it.</summary>
public sealed class PreLevelDialog : DataContextDialog<LocationData>
{
    [Bind] readonly Button playButton = null!, closeButton = null!;
    [Bind] readonly Label levelNumText = null!;
    [Bind] readonly PreLevelRewardView rewardView = null!;
    [Bind] readonly LevelStarsPanel starsPanel = null!;
    [Bind] readonly LeaderBoardView leaderBoardParent = null!;

    /// <summary>Called when the player leaves without playing: the dialog still goes while the way back begins.</summary>
    public Action? Declined { get; set; }

    public override CoinsPanelViewData? CoinsPanel => CoinsPanelViewData.Below;

    protected override void OnCreated()
    {
        AddController(playButton, Play);
        AddController(closeButton, Close);
    }

    protected override void OnInitialize()
    {
        var level = ContextData.LevelData.LevelNum;
        levelNumText.Text = $" {level}";
        if (App.Location is { } running && running.CanPause()) running.Pause();
        rewardView.ShowRewardAnimations(HasGift(level));
        starsPanel.Init(App.Models.MapProgressManager.LoadLevelStarsCount(level));
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        leaderBoardParent.Initialize(ContextData.LevelData.LevelNum);
    }

    protected override void OnHideBegin()
    {
        base.OnHideBegin();
        Declined?.Invoke();
        if (App.Location is { State: LocState.Pause } running) running.Resume();
    }

    protected override void OnBackButton() => Close();

    /// <summary>The bomb takes the place of a sweet that could be any, and would stand in a tutorial's way.</summary>
    bool HasGift(int level) => App.Models.RemoteConfig.RewardedAdsData.PreLevelData.Enabled && App.Controllers.Ads.IsRewardedAdAvailable()
        && App.Controllers.Tips.GetTipDataByLevel(level) == null && ContextData.LevelData.ConfigData.Grid.HasRandomColoredElements();

    void Play()
    {
        Declined = null;
        // Also when there is none: the next try must not keep the last one's gift.
        ContextData.AddBoosterOnStart = rewardView.RewardGranted;
        App.Controllers.Locations.Play(ContextData);
    }
}
