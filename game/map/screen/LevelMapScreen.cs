/// <summary>The map of all levels, with what stands around it.</summary>
public sealed partial class LevelMapScreen : DataContextScreen<LevelMapScreenData?>
{
    [Bind] readonly LevelsMap levelsMap = null!;
    [Bind] readonly Button settingsButton = null!;
    [Bind("LevelMapStarsPanel")] readonly SceneObject starsPanel = null!;
    [Bind("LivesPanel")] readonly SceneObject livesPanel = null!;
    [Bind] readonly SceneObject goldenPotButton = null!, rewardAdButton = null!;
    [Bind("LuckyBoxMapIcon")] readonly SceneObject luckyBoxMapIcon = null!;
    [Bind("FacebookCommunityButton")] readonly SceneObject communityButton = null!;
    [Bind("RemoveAdsButton")] readonly SceneObject removeAdsButton = null!;
    [Bind] readonly SceneObject specialOffersContainer = null!, bottomBlock = null!;

    [Bind("competitionEventButton")] readonly CompetitionEventButton competition = null!;

    public CompetitionEventButton CompetitionEventButton => competition;

    /// <summary>What opens over the map. Every visit begins with an empty queue.</summary>
    public LevelsMapDialogsQueue dialogsQueue { get; } = new();

    public LevelsMap LevelsMap => levelsMap;

    public override CoinsPanelViewData? CoinsPanel => new(addButtonShowed: true);

    public override bool IsQuiet => levelsMap is { HasArrived: true, IsOpening: false } && !dialogsQueue.IsBlocked;

    public static bool IsLevelLocked(int number) => App.Models.MapProgressManager.LastUnlockedLevel < number;

    public void AddDialogToQueue(Func<BaseView?> func) => dialogsQueue.AddFunc(func);

    public void AddUrgentDialogToQueue(UrgentDialogType urgentType) => dialogsQueue.AddUrgentDialog(urgentType);

    /// <summary>Opens the dialog of the player's next level, unless that is still locked, when nothing else waits to be shown.</summary>
    public void OpenLastAvailablePrelevel()
    {
        var number = App.Models.MapProgressManager.MaxDoneLevel + 1;
        if (!IsLevelLocked(number))
            (dialogsQueue.OpenNextLevelNumber, dialogsQueue.OpenNextLevelWorldNumber) = (number, levelsMap.GetWorldIndex(number));
    }

    protected override void OnCreated()
    {
        Object.Add<LevelMapAnimations>();
        Object.Add<LevelMapEventsTimer>();
        levelsMap.Object.Add<BannerRoom>();
        bottomBlock.Add<BannerRoom>();
        Binder.Attach<LevelUpButtonPopup>(levelUpButtonAnim.Object);
        Binder.Attach<LevelMapStarsPanel>(starsPanel);
        Binder.Attach<LivesPanel>(livesPanel);
        Binder.Attach<GoldenPotButton>(goldenPotButton);
        Binder.Attach<LuckyBoxMapIcon>(luckyBoxMapIcon);
        Binder.Attach<RewardAdButton>(rewardAdButton);
        Binder.Attach<FacebookCommunityButton>(communityButton);
        Binder.Attach<RemoveAdsButton>(removeAdsButton);
        Binder.Attach<SpecialOffersContainer>(specialOffersContainer);
        AddController(settingsButton, OpenSettings);
        OrvaneMain.Instance.Friends.GetAllFriends();
    }

    protected override void OnShowBegin()
    {
        base.OnShowBegin();
        levelsMap.LevelSelected += LevelsMapOnLevelSelected;
        LevelUp.OnChestFly += OnChestFlyToScreen;
        LevelUp.OnChestOpen += OnChestOpen;
        App.Controllers.Ads.UpdateBanner(App.Models.MapProgressManager.MaxDoneLevel + 1);
        // With two buttons on its left the counter would stand too close.
        if (communityButton.IsOn) starsPanel.Position += new Vector2(100, 0);
    }

    protected override void OnInitialize()
    {
        levelUpButtonAnim.Object.IsOn = HasChest;
        levelsMap.From = ContextData;
    }

    protected override void OnViewActive(bool active) => dialogsQueue.MayAsk &= active;

    protected override void OnBackButton() => UIManager.ChangeScreen<HomeLoaderScreen>();

    static void OpenSettings() => UIManager.OpenDialog<SettingsDialog, AnimateTransition>();

    void LevelsMapOnLevelSelected(LevelReachedEventArgs args)
    {
        if (!IsLevelLocked(args.Number)) dialogsQueue.ShowNextLevelNow(args);
    }
}
