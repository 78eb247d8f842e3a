/// <summary>Shows the makers of the game each offer as players would see it. Each button bears the name of its product.</summary>
public sealed class TestPushSalesPanel : Component
{
    protected override void OnCreated()
    {
        foreach (var button in Object.AllBelow<Button>(inactive: true))
        {
            var product = button.Object.FindBelow<Label>(inactive: true)!.Text;
            button.Clicked += () => Show(product);
        }
    }

    void Show(string product)
    {
        if (product == App.Models.Store.GoldenPotPurchase.StoreId) App.GoldenPotManager.ShowExample();
        else if (App.Models.ShopOffers.GetShopOfferDataByProductId(product) is not { } offer) OkDialog.Tell(LocalizationFieldKey.TXT_NoInternet);
        else if (offer.ViewType != ShopOfferViewType.Common) UIManager.OpenDialog<ShopOffersDialog>().Initialize(offer);
        else
        {
            Object.IsOn = false;
            Object.FindAbove<StoreDialog>()!.ForceSetShopOffer(offer);
        }
    }
}
