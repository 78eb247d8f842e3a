/// <summary>
/// Buys something for money and shows its price, if the layout gives it a text. It looks grey while the player's practice money is short.
/// </summary>
public sealed class PurchaseButton : DataContextItem<IPurchaseItem?>
{
    const string Grey = "views/button-locked";

    Picture? usual;

    static StoreController Store => App.Controllers.Store;

    protected override void OnCreated()
    {
        AddController(Object.Get<Button>()!, () =>
        {
            if (ContextData != null) Store.Purchase(ContextData);
        });
        Store.InitializeSuccess += Refresh;
        Store.PurchaseSucceedEvent += OnPurchased;
    }

    protected override void OnInitialize() => Refresh();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Refresh();
    }

    /// <summary>The purse is lighter now.</summary>
    void OnPurchased(string storeId) => Refresh();

    void Refresh()
    {
        if (ContextData == null) return;
        if (Object.FindBelow<Label>(inactive: true) is { } price) price.Text = ContextData.LocalizedPrice;
        if (Object.Get<Sprite>() is not { } picture) return;
        usual ??= picture.Picture;
        picture.Picture = Store.CanPay(ContextData) ? usual : Host.One<Content>().Picture(Grey);
    }
}
