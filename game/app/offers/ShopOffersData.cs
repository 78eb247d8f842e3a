/// <summary>All offers that there can be, and those of the moment.</summary>
public sealed class ShopOffersData
{
    const decimal SmallPrice = 1.99m;

    public static IReadOnlyList<CommonPackData> CommonPacks { get; } =
        [new("quor_common_01", 14.99m, 16500, 1, 10), new("quor_common_02", 49.99m, 47000, 10, 1000000)];

    /// <summary>Sold on single occasions only; the shop's panel for the makers shows them.</summary>
    static readonly BaseShopOfferData[] pushSales =
    [
        new("quor_starter", 2.99m, new(2000, 1)) { Discount = 20, ViewType = ShopOfferViewType.Green },
        new("quor_awesome", SmallPrice, new(800, 1)) { Discount = 20, ViewType = ShopOfferViewType.Pink },
        new("quor_ultimate", SmallPrice, new(800, 1)) { Discount = 20, ViewType = ShopOfferViewType.Blue },
    ];

    /// <summary>The offers that a configuration may name. A platform must know its products before it hears of any configuration.</summary>
    static readonly (string Id, decimal Price)[] configured =
    [
        ("quor_special_offer_01", 4.99m), ("quor_special_offer_02", 3.99m), ("quor_special_offer_03", 9.99m), ("quor_special_offer_04", 7.99m),
        ("quor_special_offer_05", 19.99m), ("quor_special_offer_06", 15.99m), ("quor_special_offer_07", 74.99m), ("quor_special_offer_08", 29.99m),
        ("quor_newstarter_01", 2.99m), ("quor_newstarter_02", 4.99m), ("quor_newstarter_03", SmallPrice),
    ];

    public static IEnumerable<StoreProductMetadata> Products =>
        pushSales.Concat(CommonPacks).Select(static offer => (Id: offer.StoreId, Price: offer.DefaultPrice)).Concat(configured)
            .Select(static product => new StoreProductMetadata(product.Id, product.Price));

    public StarterPackConfig? StarterPackConfig { get; set; }
    public SpecialOfferConfig? SpecialOfferConfig { get; set; }

    /// <summary>A sale, which may be over or still to come.</summary>
    public IAPSaleData? AwesomeDeal { get; set; }

    public StarterPackData? StarterPack { get; set; }
    public BaseShopOfferData? SpecialOffer { get; set; }
    public CommonPackData? CommonPack { get; set; }

    /// <summary>The shop has a panel that shows every offer.</summary>
    public bool TestPushSales { get; set; }

    public BaseShopOfferData? GetShopOfferDataByProductId(string id) =>
        (StarterPackConfig?.Offers ?? []).Concat(SpecialOfferConfig?.Groups.SelectMany(static group => group.Offers) ?? []).Concat(CommonPacks)
            .Concat(pushSales)
            .FirstOrDefault(offer => offer.StoreId == id);
}
