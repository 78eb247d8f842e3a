namespace Tests.Map;

public sealed class DialogQueueTests
{
    sealed class Interstitials : AdsService
    {
        public override bool HasInterstitials => true;
    }

    [Fact]
    public void Nothing_opens_while_the_map_shows_something_itself_or_over_another_dialog()
    {
        using var run = new MapRun();
        run.Visit(5);
        var queue = ((LevelMapScreen)UIManager.ScreenManager.CurrentScreen!).dialogsQueue;
        queue.AddExternalBlocker(ExternalQueueBlockers.LevelUpChestAppear);
        queue.AddExternalBlocker(ExternalQueueBlockers.LevelUpKeyAppear);
        queue.AddFunc(static () => UIManager.OpenDialog<RateUsThanksDialog>());
        queue.AddFunc(static () => null);
        queue.AddFunc(static () => UIManager.OpenDialog<RateUsSorryDialog>());
        Assert.Equal("", run.Listen());
        queue.RemoveExternalBlocker(ExternalQueueBlockers.LevelUpChestAppear);
        Assert.Equal("", run.Listen());
        queue.RemoveExternalBlocker(ExternalQueueBlockers.LevelUpKeyAppear);
        Assert.Equal("RateUsThanks RateUsSorry", run.Listen());
    }

    [Fact]
    public void The_end_of_the_game_is_told_once_when_the_last_stars_have_landed()
    {
        using var run = new MapRun();
        App.SaveData.SetStarsCount(AppConfig.LevelCount, 3);
        run.Visit(AppConfig.LevelCount, hasWon: true);
        var map = ((LevelMapScreen)UIManager.ScreenManager.CurrentScreen!).LevelsMap;
        run.Test.Seconds(.5f);
        Assert.True(map.IsOpening);
        run.Test.Until(static () => UIManager.DialogManager.TopDialog is SceneDialog);
        run.Test.Seconds(10);
        run.WaitFor<AllLevelsDoneDialog>();
        Assert.False(map.IsOpening);
        run.Press("okButton");
        run.Test.Seconds(5);
        App.Models.MapProgressManager.OnMaxDoneUpdateFromServer(0, [(3, 9000, 3)]);
        run.Test.Seconds(5);
        Assert.False(UIManager.DialogManager.DialogsShown);
    }

    /// <summary>Better results may come from the server just then, and with them the map anew.</summary>
    [Fact]
    public void Who_is_on_his_way_into_a_level_gets_there()
    {
        using var run = new MapRun();
        run.Visit(7);
        App.Controllers.Locations.Play(App.Models.Map.GetLocations()[7]);
        run.Test.Steps(5);
        App.Models.MapProgressManager.OnMaxDoneUpdateFromServer(0, [(3, 9000, 3)]);
        run.Test.Until(static () => UIManager.loadingScreen == null);
        Assert.IsType<LocationScreen>(UIManager.ScreenManager.CurrentScreen);
    }

    [Theory]
    [InlineData(7, false)]
    [InlineData(8, true)]
    public void Who_sees_no_adverts_yet_isn_t_told_how_to_end_them(int maxDone, bool isTold)
    {
        using var run = new MapRun(shop: true);
        run.Test.Host.Provide<AdsService>(new Interstitials());
        App.Models.AdsConfig.Update(ParseConfigData.Parse("""{ "params": { "config_android": { "fullscreenAds": 8 } } }""")!);
        App.Models.MapProgressManager.MaxDoneLevel = maxDone;
        Assert.Equal(isTold, new LevelsMapDialogsQueue().HasUrgentDialogs());
    }

    [Fact]
    public void Without_a_shop_nothing_leads_there()
    {
        using var run = new MapRun();
        run.Visit(30);
        run.Test.Seconds(1);
        Assert.Null(App.GoldenPotManager.GameEvent);
        Assert.Null(App.Controllers.ShopOffers.GetCurrentShopOffer());
        Assert.DoesNotContain(
            UIManager.ScreenManager.CurrentScreen!.Object.AllBelow<Button>()
                .Concat(UIManager.GetPermanentView<CoinsPanelView>()!.Object.AllBelow<Button>()),
            static button => button.Object.Name is "addButton" or "offerButton" && button.Object.Parent!.Name != "LivesPanel");
    }
}
