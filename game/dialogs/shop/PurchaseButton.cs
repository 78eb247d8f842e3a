/// <summary>Buys something for money and shows its price, if the layout gives it a text. It is dimmed while the player's practice money is short.</summary>
public sealed class PurchaseButton : DataContextItem<IPurchaseItem?>
{
    const float Dim = .45f;

    static StoreController Store => App.Controllers.Store;

    protected override void OnCreated() => AddController(Object.Get<Button>()!, () =>
    {
        if (ContextData != null) Store.Purchase(ContextData);
    });

    protected override void OnInitialize() => Refresh();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Store.InitializeSuccess += Refresh;
        Store.PurchaseSucceedEvent += OnPurchased;
        Refresh();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Store.InitializeSuccess -= Refresh;
        Store.PurchaseSucceedEvent -= OnPurchased;
    }

    /// <summary>The purse is lighter now.</summary>
    void OnPurchased(string storeId) => Refresh();

    void Refresh()
    {
        if (ContextData == null) return;
        if (Object.FindBelow<Label>() is { } price) price.Text = ContextData.LocalizedPrice;
        Object.GetOrAdd<Group>().Alpha = Store.CanPay(ContextData) ? 1 : Dim;
    }
}
