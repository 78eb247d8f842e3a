/// <summary>Shows beside the map what is on offer for a while.</summary>
public sealed class SpecialOffersContainer : Component
{
    const float LookEvery = 7;

    [Bind] readonly SpecialOfferIcon shopOfferIcon = null!, awesomeDealIcon = null!;

    static ShopOffersController Offers => App.Controllers.ShopOffers;

    protected override void OnEnabled()
    {
        App.Controllers.Store.PurchaseSucceedEvent += OnPurchased;
        Run(Look());
    }

    protected override void OnDisabled()
    {
        App.Controllers.Store.PurchaseSucceedEvent -= OnPurchased;
        StopRoutines();
    }

    IEnumerator<Wait> Look()
    {
        while (true)
        {
            Offers.UpdateCurrentPacks();
            Refresh();
            yield return Wait.RealSeconds(LookEvery);
        }
    }

    void OnPurchased(string storeId) => Refresh();

    void Refresh()
    {
        if (Offers.GetCurrentExtraOffer() is { } offer)
        {
            new ImageDictionary<ShopOfferViewType>(shopOfferIcon.Object, "looks").ShowOnly(offer.ViewType);
            shopOfferIcon.Show(Offers.GetExpire(offer), SpecialOffersHelper.GetDiscount(offer),
                static () => Offers.ShowExtraOfferDialog(StatisticLogLocations.LEVEL_MAP_SPECIAL_OFFER_ICON));
        }
        else shopOfferIcon.Object.IsOn = false;
        if (Offers.GetCurrentAwesomeDeal() is { } sale)
            awesomeDealIcon.Show(sale.EndDate, SpecialOffersHelper.GetDiscount(sale.Product, sale.OldPrice), () => ShowSale(sale));
        else awesomeDealIcon.Object.IsOn = false;
    }

    static void ShowSale(IAPSaleData sale)
    {
        App.Controllers.Store.currentPurchaseLocation = StatisticLogLocations.LEVEL_MAP_SPECIAL_OFFER_ICON;
        UIManager.OpenDialog<AwesomeDealDialog>().Initialize(sale);
    }
}
