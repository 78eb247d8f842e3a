/// <summary>An offer that is there for a while. It goes when it is taken or its time is over.</summary>
public sealed class ShopOffersDialog : DataContextDialog<BaseShopOfferData>
{
    [Bind] readonly Button closeButton = null!;
    [Bind] readonly PurchaseButton buyButton = null!;

    static StoreController Store => App.Controllers.Store;

    protected override void OnCreated()
    {
        AddController(closeButton, Close);
        Store.PurchaseSucceedEvent += OnPurchased;
    }

    protected override void OnDestroyed() => Store.PurchaseSucceedEvent -= OnPurchased;

    protected override void OnInitialize()
    {
        ShopOfferContent.Show(Object, ContextData);
        buyButton.Initialize(ContextData);
    }

    /// <summary>Nobody loses an offer while paying for it.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Active && !Store.Busy && App.Controllers.ShopOffers.GetExpire(ContextData) <= TimeUtils.UtcNow) Close();
    }

    protected override void OnBackButton() => Close();

    void OnPurchased(string storeId)
    {
        if (storeId == ContextData.StoreId) Close();
    }
}
