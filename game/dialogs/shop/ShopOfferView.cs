/// <summary>
/// The offer of the moment as a card in another dialog. The shop always has one, other places only those that are there for a while.
/// </summary>
public sealed class ShopOfferView : Component
{
    [Bind] readonly PurchaseButton buyButton = null!, largeBuyButton = null!;
    [Bind] readonly SceneObject timerObject = null!, badgeObject = null!;

    BaseShopOfferData? shown;

    public bool IsInStore
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    static ShopOffersController Offers => App.Controllers.ShopOffers;

    protected override void OnCreated()
    {
        App.Controllers.Store.PurchaseSucceedEvent += OnPurchased;
        Refresh();
    }

    protected override void OnUpdate()
    {
        if (shown == null || Offers.GetExpire(shown) > TimeUtils.UtcNow) return;
        Offers.UpdateCurrentPacks();
        Refresh();
    }

    public void Show(BaseShopOfferData? offer)
    {
        shown = offer;
        Object.IsOn = shown != null;
        if (shown == null) return;
        timerObject.IsOn = badgeObject.IsOn = shown.ViewType != ShopOfferViewType.Common;
        ShopOfferContent.Show(Object, shown);
        buyButton.Initialize(shown);
        largeBuyButton.Initialize(shown);
        Offers.MarkDialogShown();
    }

    void OnPurchased(string storeId) => Refresh();

    void Refresh() => Show(IsInStore ? Offers.GetCurrentShopOffer() : Offers.GetCurrentExtraOffer());
}
