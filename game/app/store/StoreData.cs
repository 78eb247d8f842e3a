/// <summary>What is for sale.</summary>
public sealed class StoreData
{
    /// <summary>The packs of diamonds, in the order in which the shop lists them.</summary>
    public IReadOnlyList<StorePurchaseData> ConsumablePurchases { get; } =
    [
        new("quor_diamonds_pack_1", 1.99m, StorePurchaseType.DiamondsPack1, ItemType.Diamonds, 2000),
        new("quor_diamonds_pack_2", 4.99m, StorePurchaseType.DiamondsPack2, ItemType.Diamonds, 5500),
        new("quor_diamonds_pack_3", 9.99m, StorePurchaseType.DiamondsPack3, ItemType.Diamonds, 12000),
        new("quor_diamonds_pack_4", 19.99m, StorePurchaseType.DiamondsPack4, ItemType.Diamonds, 25000),
        new("quor_diamonds_pack_5", 39.99m, StorePurchaseType.DiamondsPack5, ItemType.Diamonds, 54000),
        new("quor_diamonds_pack_6", 99.99m, StorePurchaseType.DiamondsPack6, ItemType.Diamonds, 145000) { IsSuperDeal = true },
    ];

    /// <summary>Any purchase ends the adverts; this one brings nothing else.</summary>
    public StorePurchaseData RemoveAdsPurchase { get; } = new("remove_ads", 2.99m, StorePurchaseType.DiamondsPack1, ItemType.RemoveAds, 1);

    public StorePurchaseData GoldenPotPurchase { get; } = new("quor_golden_pot", 5.99m, StorePurchaseType.PotEventPack) { IsSuperDeal = true };

    /// <summary>All that the platform must know.</summary>
    public IReadOnlyList<StoreProductMetadata> Products =>
    [
        .. ConsumablePurchases.Select(static pack => new StoreProductMetadata(pack.StoreId, pack.DefaultPrice)),
        new(RemoveAdsPurchase.StoreId, RemoveAdsPurchase.DefaultPrice, isConsumable: false),
        new(GoldenPotPurchase.StoreId, GoldenPotPurchase.DefaultPrice),
        .. ShopOffersData.Products,
    ];

    /// <summary>Null when nothing of that name is for sale.</summary>
    public IPurchaseItem? GetDataById(string storeId) =>
        (IPurchaseItem?)ConsumablePurchases.Append(RemoveAdsPurchase).Append(GoldenPotPurchase).FirstOrDefault(item => item.StoreId == storeId)
        ?? App.Models.ShopOffers.GetShopOfferDataByProductId(storeId);

    /// <summary>Buying the pot gives as many diamonds as it holds then.</summary>
    public void AddPotDiamondsGetter(Func<int> diamonds) => GoldenPotPurchase.ItemsGetters[ItemType.Diamonds] = diamonds;
}
