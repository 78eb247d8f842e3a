namespace Tests.Shell;

public sealed class InterstitialTests : IDisposable
{
    sealed class Adverts : AdsService
    {
        public override bool ShowInterstitial() => true;
    }

    readonly GameRun run = new();
    DateTime now = new(2024, 3, 5, 12, 0, 0, DateTimeKind.Utc);

    public InterstitialTests()
    {
        run.Test.Host.Clock.UtcNow = () => now;
        run.Test.Host.Provide<AdsService>(new Adverts());
        App.Models.MapProgressManager.MaxDoneLevel = 8;
    }

    public void Dispose() => run.Dispose();

    [Fact]
    public void They_keep_their_distance()
    {
        Configure("""[["en"]]""");
        Assert.True(Show());
        now = now.AddSeconds(90);
        Assert.False(Show());
        now = now.AddSeconds(1);
        Assert.True(Show());
        Configure("""[["en"]]""", interval: 0);
        now = now.AddSeconds(1);
        Assert.True(Show());
        Assert.False(App.Controllers.Ads.ShowAdOnComplete(win: false));
    }

    [Fact]
    public void Nobody_sees_one_who_is_new_or_has_paid()
    {
        Assert.False(Show());
        Configure("[]");
        Assert.False(Show());
        Configure("""[["en"]]""", isForOld: true);
        Assert.False(Show());
        Configure("""[["en"]]""", fromLevel: 9);
        Assert.False(Show());
        Configure("""[["en"]]""", fromLevel: 5);
        OrvaneMain.Instance.DataSave.WasAnyPurchase.Value = true;
        Assert.False(Show());
        OrvaneMain.Instance.DataSave.WasAnyPurchase.Value = false;
        Assert.True(Show());
    }

    static bool Show() => App.Controllers.Ads.ShowAdOnComplete(win: true);

    static void Configure(string networks, int interval = -1, int fromLevel = -1, bool isForOld = false) =>
        App.Models.AdsConfig.Update(ParseConfigData.Parse(FormattableString.Invariant($$$"""
        {"params":{"config_android":{"fsAdsInterval":{{{interval}}},"fullscreenAds":{{{fromLevel}}},
        "fsAds":{"interlevel":{"interval":90,"notonfirst":{{{(isForOld ? "true" : "false")}}},"networks":{{{networks}}} } } } } }
        """))!);
}
