/// <summary>The ways into the shop. Each notes where the player comes from, for the statistics.</summary>
public static class ShopDoors
{
    public static StoreDialog OpenStoreDialog(this StoreController store, StatisticLogLocations location)
    {
        var dialog = UIManager.OpenDialog<StoreDialog, AnimateTransition>();
        store.currentPurchaseLocation = location == StatisticLogLocations.LEVEL_MAP
            && App.Location != null ? StatisticLogLocations.IN_LEVEL : location;
        dialog.Initialize(App.Models.Store);
        GameEconomy.LogDialog(StatisticDialogType.ShopOpened, $"{store.currentPurchaseLocation}");
        return dialog;
    }

    /// <summary>Null when there is no offer.</summary>
    public static ShopOffersDialog? ShowExtraOfferDialog(this ShopOffersController offers, StatisticLogLocations location)
    {
        if (offers.GetCurrentExtraOffer() is not { } offer) return null;
        App.Controllers.Store.currentPurchaseLocation = location;
        offers.MarkDialogShown();
        GameEconomy.LogDialog(StatisticDialogType.SpecialOfferNews, offer.StoreId);
        var dialog = UIManager.OpenDialog<ShopOffersDialog>();
        dialog.Initialize(offer);
        return dialog;
    }
}
