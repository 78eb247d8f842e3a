/// <summary>Shows one thing to buy, and hears what was bought while it is open.</summary>
public abstract class OfferDialog<T> : DataContextDialog<T>
{
    [Bind] readonly Button closeButton = null!;
    [Bind] readonly PurchaseButton buyButton = null!;

    protected static StoreController Store => App.Controllers.Store;
    protected PurchaseButton BuyButton => buyButton;

    public override CoinsPanelViewData? CoinsPanel => CoinsPanelViewData.Seen;

    protected override void OnCreated()
    {
        AddController(closeButton, Close);
        Store.PurchaseSucceedEvent += OnPurchased;
    }

    protected override void OnBackButton() => Close();

    protected abstract void OnPurchased(string storeId);
}
