namespace Tests.Shell;

public sealed class BannerTests : IDisposable
{
    sealed class Adverts : AdsService
    {
        public bool IsShown;
        public int Failures;

        public override bool HasBanner => true;
        public override void LoadBanner(Action<bool> loaded) => loaded(--Failures < 0);
        public override void ShowBanner() => IsShown = true;
        public override void HideBanner() => IsShown = false;
    }

    readonly GameRun run = new();
    readonly Adverts adverts = new();

    public BannerTests()
    {
        run.AcceptPrivacyPolicy();
        run.Test.Host.Provide<AdsService>(adverts);
    }

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(2, false, false)]
    [InlineData(3, false, true)]
    [InlineData(3, true, false)]
    public void It_shows_on_the_map_to_who_knows_the_game_and_has_not_paid(int maxDoneLevel, bool hasPaid, bool isShown)
    {
        App.Models.MapProgressManager.MaxDoneLevel = maxDoneLevel;
        OrvaneMain.Instance.DataSave.WasAnyPurchase.Value = hasPaid;
        UIManager.ChangeScreen<LevelMapLoaderScreen>()!.Initialize(new());
        run.Test.Until(() => UIManager.ScreenManager.CurrentScreen is LevelMapScreen { Phase: ViewPhase.Shown });
        var bar = UIManager.ScreenManager.CurrentScreen!.Object.AllBelow<BannerRoom>().Find(static room => room.Object.Name == "bottomBlock")!;
        Assert.Equal((isShown, hasPaid), (adverts.IsShown, bar.Object.Lay().AnchoredPosition.Y == 0));
        OrvaneMain.Instance.MakePaidPlayer();
        Assert.False(adverts.IsShown);
    }

    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void The_title_view_has_it_for_who_knows_the_game(int maxDoneLevel, bool isShown)
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            using (var first = new GameRun(folder.FullName))
            {
                first.AcceptPrivacyPolicy();
                App.Models.MapProgressManager.MaxDoneLevel = maxDoneLevel;
            }
            var shown = new Adverts();
            using var next = new GameRun(folder.FullName, new("settings"), prepare: host => host.Provide<AdsService>(shown));
            next.Test.Seconds(2);
            Assert.Equal(isShown, shown.IsShown);
        }
        finally
        {
            folder.Delete(true);
        }
    }

    [Theory]
    [InlineData(false, 3, false)]
    [InlineData(true, 2, false)]
    [InlineData(true, 3, true)]
    public void The_story_makes_room_for_it_only_when_it_may_come(bool wasSeen, int maxDoneLevel, bool isShown)
    {
        App.SaveData.PrehistoryShown.Value = wasSeen;
        App.Models.MapProgressManager.MaxDoneLevel = maxDoneLevel;
        App.Controllers.Ads.ShowBannerAd();
        UIManager.ChangeScreen<PrehistoryScreen>();
        run.Test.Until(() => UIManager.ScreenManager.CurrentScreen is PrehistoryScreen { Phase: ViewPhase.Shown });
        Assert.Equal((isShown, isShown), (adverts.IsShown, UIManager.ScreenManager.CurrentScreen!.Object.AllBelow<BannerRoom>().Count > 0));
    }

    [Fact]
    public void A_failed_one_is_asked_for_again_until_it_is_no_longer_wanted()
    {
        adverts.Failures = 2;
        App.Controllers.Ads.ShowBannerAd();
        run.Test.Seconds(1);
        Assert.False(adverts.IsShown);
        run.Test.Seconds(1);
        Assert.True(adverts.IsShown);

        App.Controllers.Ads.HideBannerAd();
        adverts.Failures = 1;
        App.Controllers.Ads.ShowBannerAd();
        App.Controllers.Ads.HideBannerAd();
        run.Test.Seconds(5);
        Assert.False(adverts.IsShown);
    }
}
