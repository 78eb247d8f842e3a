/// <summary>Stands between the choice of a level and its start. A level that is still there stands still below it.</summary>
public sealed class PreLevelDialog : DataContextDialog<LocationData>
{
    [Bind] readonly Button playButton = null!, closeButton = null!;
    [Bind] readonly Label levelNumText = null!;
    [Bind] readonly PreLevelRewardView rewardView = null!;
    [Bind] readonly LevelStarsPanel starsPanel = null!;
    [Bind] readonly LeaderBoardArea leaderBoardParent = null!;

    /// <summary>Called when the dialog is closed without playing.</summary>
    public Action? onCloseAction { get; set; }

    public override void Close() => Close<AnimateTransition>();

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
        rewardView.ShowRewardAnimations(App.Controllers.Ads.IsRewardedAdAvailable());
        starsPanel.Init(App.Models.MapProgressManager.LoadLevelStarsCount(level));
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        leaderBoardParent.Show(ContextData.LevelData.LevelNum);
    }

    protected override void OnHideBegin()
    {
        base.OnHideBegin();
        onCloseAction?.Invoke();
        if (App.Location is { State: LocState.Pause } running) running.Resume();
    }

    protected override void OnBackButton() => Close();

    void Play()
    {
        onCloseAction = null;
        App.Controllers.Locations.Play(ContextData);
    }
}
