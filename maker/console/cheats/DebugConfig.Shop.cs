/// <content>The shop as it may behave on a bad day, and everything that it sells.</content>
public sealed partial class DebugConfig
{
    static void AddShop(int page)
    {
        if (PurchaseService.Current is not PracticeShop shop) return;
        DebugTools.AddSeparator(page);
        DebugTools.AddSwitchAction(static mood => $"Shop: {mood}", mood => shop.Mood = mood, page, 0, Enum.GetValues<PracticeShopMood>());
        DebugTools.AddAction("+$50 to spend", () => shop.AddMoney(50), page);
        DebugTools.AddAction("Restore", App.Controllers.Store.RestorePurchases, page);
        DebugTools.AddAction("Next offer", ShowNextOffer, page);
        DebugTools.AddSwitchAction(static state => $"All offers in shop: {state}", static state => App.Models.ShopOffers.TestPushSales = state, page,
            0, false, true);
    }

    /// <summary>The offer of the moment and the pause after it are over.</summary>
    static void ShowNextOffer()
    {
        var save = App.SaveData;
        save.CurrentStarterPackExpireTime.Value = save.CurrentSpecialOfferExpireTime.Value = save.LastBuyTime.Value = DateTime.MinValue;
        App.Controllers.ShopOffers.UpdateCurrentPacks();
        App.Controllers.ShopOffers.ShowExtraOfferDialog(StatisticLogLocations.LEVEL_MAP_SPECIAL_OFFER_ICON);
        DebugTools.DebugUI.Hide();
    }
}
