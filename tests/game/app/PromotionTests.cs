using System.Xml.Linq;
using Tests.Dialogs;

namespace Tests.Shell;

public sealed class PromotionTests : IDisposable
{
    /// <summary>Notes where the player is led to.</summary>
    sealed class Computer : Device
    {
        public readonly List<string> Opened = [];

        public override bool Open(string address)
        {
            Opened.Add(address);
            return true;
        }
    }

    readonly List<string> asked = [];
    readonly WebServer server;
    readonly Computer computer = new();

    /// <summary>Every picture has 8 x 8 pixels, in the one format that can be written as text.</summary>
    public PromotionTests() => server = new((request, _) =>
    {
        lock (asked) asked.Add(request.RawUrl!);
        return "\0\0\u0008\u0008" + new string('\0', 8);
    });

    [Fact]
    public void A_tap_on_the_picture_leads_to_the_games_page()
    {
        using var run = Start("https://store.example/");
        var config = App.Models.RemoteConfig;
        Assert.False(App.Controllers.Ads.ShowPromoInterstitial());
        config.InitializeServer(Offer("""["honey","../nut","bees"]""", """["com.honey","com.nut","x?y=1"]"""));
        run.Test.Wait(() => config.GetRandomGameName() != null);
        Assert.Equal(["/honey.png", "/honey_phone_portrait.jpg"], asked);

        // A new picture every week is enough.
        config.InitializeServer(Offer("""["honey"]""", """["com.honey"]"""));
        run.Settle();
        Assert.Equal(2, asked.Count);

        Assert.True(App.Controllers.Ads.ShowPromoInterstitial());
        run.Test.Press("PromoButton");
        Assert.Equal(["https://store.example/com.honey"], computer.Opened);
        run.Test.Until(() => !UIManager.DialogManager.Dialogs.OfType<CrossPromoAdsDialog>().Any());
    }

    [Fact]
    public void Nothing_is_fetched_or_shown_where_they_are_switched_off()
    {
        using var run = Start("");
        App.Models.RemoteConfig.InitializeServer(Offer("""["honey"]""", """["com.honey"]"""));
        run.Settle();
        Assert.Empty(asked);
        Assert.False(App.Controllers.Ads.ShowPromoInterstitial("honey"));
    }

    public void Dispose()
    {
        server.Dispose();
        computer.Dispose();
    }

    GameRun Start(string store) => new(
        Directory.CreateTempSubdirectory().FullName,
        XElement.Parse($"""<settings><statics address="{server.Address.TrimEnd('/')}"/><links promotions="{store}"/><files events="a" pot="b"/></settings>"""),
        prepare: host => host.Provide<Device>(computer));

    static ParseConfigData Offer(string names, string ids) =>
        ParseConfigData.Parse($$$"""{"params":{"config_android":{"promoGames":{{{names}}},"promoIDs":{{{ids}}} } } }""")!;
}
