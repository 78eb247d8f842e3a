using Orvane;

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
