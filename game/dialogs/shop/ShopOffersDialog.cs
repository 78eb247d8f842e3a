/// <summary>An offer that is there for a while. It goes when it is taken or its time is over.</summary>
public sealed class ShopOffersDialog : OfferDialog<BaseShopOfferData>
{
    protected override void OnInitialize()
    {
        ShopOfferContent.Show(Object, ContextData);
        BuyButton.Initialize(ContextData);
    }

    /// <summary>Nobody loses an offer while paying for it.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Active && !Store.Busy && App.Controllers.ShopOffers.GetExpire(ContextData) <= TimeUtils.UtcNow) Close();
    }

    protected override void OnPurchased(string storeId)
    {
        if (storeId == ContextData.StoreId) Close();
    }
}
