using System.Xml.Linq;
using Orvane;

namespace Tests.Map;

public sealed class DialogQueueTests
{
    /// <summary>Where there is a page on which the game can be rated, the player is asked.</summary>
    static readonly BuildConfig withPage = new(XElement.Parse("""<settings><links market="https://example.com/game"/></settings>"""));

    sealed class Interstitials : AdsService
    {
        public override bool HasInterstitials => true;
    }

    [Theory]
    [InlineData(25, "GoldenPotEventDialog LevelUpDialog ShopOffersDialog PreLevelDialog")]
    [InlineData(100, "GoldenPotEventDialog LevelUpDialog RateUsDialog ShopOffersDialog PreLevelDialog")]
    [InlineData(AppConfig.LevelCount - 1, "GoldenPotEventDialog RateUsDialog ShopOffersDialog PreLevelDialog")]
    public void All_that_the_map_has_to_say_comes_in_turn_and_the_next_level_last(int maxDone, string expected)
    {
        using var run = new MapRun(shop: true);
        run.Test.Host.Provide(withPage);
        App.Models.Map.AnimateOpening = true;
        run.Visit(maxDone);
        var seen = new List<string>();
        while (seen.LastOrDefault() != nameof(PreLevelDialog))
        {
            run.Test.Until(static () => UIManager.DialogManager.TopDialog is { buttonsEnabled: true });
            var dialog = UIManager.DialogManager.TopDialog!;
            seen.Add(dialog.GetType().Name);
            if (dialog is LevelUpDialog) run.Press("okButton");
            else dialog.Close();
            run.Test.Until(() => !dialog.IsAlive);
        }
        Assert.Equal(expected, string.Join(' ', seen));
        run.Test.Seconds(3);
        Assert.False(UIManager.DialogManager.DialogsShown);
    }

    [Fact]
    public void Nothing_opens_while_the_map_shows_something_itself_or_over_another_dialog()
    {
        using var run = new MapRun();
        run.Visit(5);
        var queue = new LevelsMapDialogsQueue();
        queue.AddFunc(static () => UIManager.OpenDialog<RateUsThanksDialog>());
        queue.AddFunc(static () => null);
        queue.AddFunc(static () => UIManager.OpenDialog<RateUsSorryDialog>());
        queue.AddExternalBlocker(ExternalQueueBlockers.LevelUpChestAppear);
        queue.AddExternalBlocker(ExternalQueueBlockers.LevelUpKeyAppear);
        Assert.False(queue.ShowDialog());
        queue.RemoveExternalBlocker(ExternalQueueBlockers.LevelUpChestAppear);
        Assert.False(queue.ShowDialog());
        queue.RemoveExternalBlocker(ExternalQueueBlockers.LevelUpKeyAppear);
        Assert.True(queue.ShowDialog());
        Assert.False(queue.ShowDialog());
        run.WaitFor<RateUsThanksDialog>().Close();
        run.Test.Until(static () => !UIManager.DialogManager.DialogsShown);
        Assert.True(queue.ShowDialog());
        run.WaitFor<RateUsSorryDialog>();
    }

    [Fact]
    public void The_end_of_the_game_is_told_once_when_the_last_stars_have_landed()
    {
        using var run = new MapRun();
        App.SaveData.SetStarsCount(AppConfig.LevelCount, 3);
        App.Models.Map.AnimateOpening = true;
        run.Visit(AppConfig.LevelCount, new() { fromLevelComplete = true, levelNum = AppConfig.LevelCount });
        run.Test.Seconds(.5f);
        Assert.True(App.Models.Map.AnimateOpening);
        run.Test.Until(static () => UIManager.DialogManager.TopDialog is SceneDialog);
        run.Test.Seconds(10);
        run.WaitFor<AllLevelsDoneDialog>();
        Assert.False(App.Models.Map.AnimateOpening);
        run.Press("okButton");
        run.Test.Seconds(5);
        App.Models.MapProgressManager.TakeResults([(3, 9000, 3)]);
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
        App.Models.MapProgressManager.TakeResults([(3, 9000, 3)]);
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
            UIManager.ScreenManager.CurrentScreen!.Object.AllBelow<Button>().Concat(UIManager.GetPermanentView<CoinsPanelView>()!.Object.AllBelow<Button>()),
            static button => button.Object.Name is "addButton" or "offerButton" && button.Object.Parent!.Name != "LivesPanel");
    }
}
