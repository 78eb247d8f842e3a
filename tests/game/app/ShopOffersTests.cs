namespace Tests.Shell;

public sealed class ShopOffersTests : IDisposable
{
    const string Pack = """{"id":1,"product":"quor_newstarter_01","price":2.99,"discount":-30,"packType":"Blue","duration":"24","delay":"47:59:60","items":{"wand":1,"coins":500}}""";

    readonly GameRun run = new();
    DateTime now = new(2026, 5, 6, 12, 0, 0, DateTimeKind.Utc);

    public ShopOffersTests()
    {
        run.Test.Host.Clock.UtcNow = () => now;
        run.AcceptPrivacyPolicy();
        App.Models.MapProgressManager.MaxDoneLevel = 11;
    }

    static ShopOffersController Offers => App.Controllers.ShopOffers;

    public void Dispose() => run.Dispose();

    string? After(double hours)
    {
        now += TimeSpan.FromHours(hours);
        Offers.UpdateCurrentPacks();
        return Offers.GetCurrentExtraOffer()?.StoreId;
    }

    static Dictionary<string, object?> Data(string text) => Json.ParseObject(text)!;

    static void SetPacks(params string[] packs) =>
        Offers.SetConfigs(new(Data($$"""{"offers":[{{string.Join(',', packs)}}]}""")), null, null);

    static string Other(int id, string product) => Pack.Replace("\"id\":1", $"\"id\":{id}").Replace("quor_newstarter_01", product);

    [Fact]
    public void Packs_follow_each_other_with_a_pause_until_something_is_bought()
    {
        SetPacks(Other(2, "quor_newstarter_02"), Pack);
        Assert.Equal("quor_newstarter_01", After(0));
        Assert.True(Offers.NeedShowShopOfferDialog);
        Assert.Null(After(30));
        Assert.Equal("quor_newstarter_02", After(42));
        Assert.Equal("quor_newstarter_01", After(72));
        Customer.Buy(run.Test, "quor_newstarter_01");
        Assert.Equal((2000, 4, "quor_common_01"),
            (App.Models.User.Coins.TotalCount, App.Models.User.Boosters[0].Count.Value, Offers.GetCurrentShopOffer()!.StoreId));
        Assert.Null(After(200));
    }

    [Fact]
    public void Who_has_seen_an_offer_is_left_alone_with_it_for_an_hour()
    {
        SetPacks(Pack);
        Offers.MarkDialogShown();
        After(.9);
        Assert.False(Offers.NeedShowShopOfferDialog);
        After(.2);
        Assert.True(Offers.NeedShowShopOfferDialog);
    }

    [Fact]
    public void A_pack_may_stay_for_ever()
    {
        SetPacks(Pack.Replace("\"24\"", "\"99999999:00\""));
        Assert.Equal("quor_newstarter_01", After(1000));
    }

    /// <summary>Who loses and tries again does not come by the map, where offers are looked up as well.</summary>
    [Fact]
    public void The_next_pack_also_comes_while_the_player_goes_from_level_to_level()
    {
        SetPacks(Other(2, "quor_newstarter_02"), Pack);
        now += TimeSpan.FromHours(73);
        App.Controllers.Locations.Play(App.Models.Map.GetLocations()[9]);
        run.Test.Until(static () => App.Location is { LocScreen: not null }, 10);
        Assert.Equal("quor_newstarter_02", Offers.GetCurrentExtraOffer()?.StoreId);
    }

    /// <summary>The others count all the same.</summary>
    [Theory]
    [InlineData("\"duration\":\"24\",\"delay\":\"47:59:60\",", "")]
    [InlineData("\"price\":2.99", "\"price\":-1")]
    [InlineData("\"discount\":-30", "\"discount\":{}")]
    [InlineData("\"24\"", "\"soon\"")]
    [InlineData("\"24\"", "\"999999999999\"")]
    [InlineData("\"items\"", "\"things\"")]
    public void A_pack_that_makes_no_sense_is_left_out(string part, string broken)
    {
        SetPacks(Pack.Replace(part, broken), Other(2, "quor_newstarter_02"));
        Assert.Equal("quor_newstarter_02", After(0));
        Assert.Contains(run.Test.Log, static entry => entry.Text.Contains("can't be read"));
    }

    [Fact]
    public void Who_has_bought_gets_offers_by_what_they_spend()
    {
        string[] products = ["quor_special_offer_01", "quor_special_offer_02", "quor_special_offer_03"];
        var groups = products.Select((product, i) => $$"""{"id":{{i}},"from":{{i * 4}},"to":{{i * 4 + 4}},"offers":[{{Other(0, product)}}]}""");
        Offers.SetConfigs(null, new(Data($$"""{"groups":[{{string.Join(',', groups)}}]}""")), null);
        Assert.Null(After(0));
        Customer.Buy(run.Test, "quor_diamonds_pack_2");
        Assert.Null(After(23));
        Assert.Equal("quor_special_offer_02", After(2));
        Assert.Null(After(4));
        Assert.Null(After(70));
        // The next one of that group isn't there, so the group below has its turn.
        Assert.Equal("quor_special_offer_01", After(2));
        // An offer ends when it is taken.
        Customer.Buy(run.Test, After(240)!);
        Assert.Null(Offers.GetCurrentExtraOffer());
    }

    [Fact]
    public void An_offer_that_began_under_a_wrong_clock_ends_in_time()
    {
        SetPacks(Pack);
        var years = TimeSpan.FromDays(1000).TotalHours;
        Assert.NotNull(After(years));
        Assert.NotNull(After(-years));
        Assert.Null(After(25));
        var special = Other(0, "quor_special_offer_01");
        Offers.SetConfigs(null, new(Data($$"""{"groups":[{"id":0,"from":0,"to":9,"offers":[{{special}},{{special}}]}]}""")), null);
        now += TimeSpan.FromHours(years);
        Customer.Buy(run.Test, "quor_diamonds_pack_2");
        Assert.Null(After(-years));
        Assert.NotNull(After(25));
    }

    [Theory]
    [InlineData(-1, 1, true)]
    [InlineData(1, 2, false)]
    [InlineData(-2, -1, false)]
    public void A_sale_runs_by_the_same_clock_everywhere(int start, int end, bool isOn)
    {
        var sale = Data($$"""{"product":"quor_diamonds_pack_2","start":"{{now.AddHours(start):yyyy-MM-dd HH:mm:ss}}","end":"{{now.AddHours(end):yyyy-MM-dd HH:mm:ss}}","oldprice":4.99,"discount":0.0,"text1":""}""");
        Offers.SetConfigs(null, null, IAPSaleData.Parse(sale));
        Assert.Equal(isOn, Offers.GetCurrentAwesomeDeal() != null);
    }

    [Theory]
    [InlineData(9.985, 9.99)]
    [InlineData(9.20, 8.99)]
    [InlineData(299.00, 299)]
    [InlineData(300.5, 300)]
    public void An_old_price_looks_like_a_price(decimal exact, decimal shown) => Assert.Equal(shown, SpecialOffersHelper.RoundPrice(exact));

    [Fact]
    public void The_discount_is_what_the_shown_prices_say()
    {
        var offer = (BaseShopOfferData)App.Models.Store.GetDataById("quor_awesome")!;
        var price = App.Controllers.Store.GetLocalizedPriceString(offer.StoreId);
        Assert.Equal(("1.99$", "2.99$", 33), (price, SpecialOffersHelper.GetOldPrice(offer), SpecialOffersHelper.GetDiscount(offer)));
    }
}
