using System.Globalization;

/// <summary>Advertises one of the shop's packs of diamonds for a while.</summary>
public sealed class AwesomeDealDialog : OfferDialog<IAPSaleData>
{
    [Bind] readonly Label coinsCount = null!, dealText = null!, oldPriceText = null!;
    [Bind] readonly Countdown expireText = null!;
    [Bind] readonly SceneObject oldPriceTag = null!;

    protected override void OnInitialize()
    {
        expireText.Until = ContextData.EndDate;
        if (App.Models.Store.ConsumablePurchases.FirstOrDefault(pack => pack.StoreId == ContextData.Product) is not { } pack)
        {
            Log.Warning("Wrong Awesome deal product id!!!");
            Close(0);
            OkDialog.Tell(LocalizationFieldKey.not_available_purch);
            return;
        }
        NotificationCenter.Instance.AwesomeDealSeenButNotPurchased = true;
        BuyButton.Initialize(pack);
        coinsCount.Text = pack.Items[ItemType.Diamonds].ToString(CultureInfo.InvariantCulture);
        dealText.Text = ContextData.Text1.Length > 0 ? ContextData.Text1 : LocalizationFieldKey.awesome_deal_desc.Translate();
        new ImageDictionary<StorePurchaseType>(Object, "iconObjects").ShowOnly(pack.PurchaseType);
        // A price that was never higher is no old price.
        oldPriceTag.IsOn = ContextData.OldPrice > Store.GetLocalizedPrice(pack.StoreId);
        oldPriceText.Text = StoreController.WritePrice(ContextData.OldPrice);
    }

    protected override void OnPurchased(string storeId)
    {
        if (storeId == ContextData.Product) NotificationCenter.Instance.AwesomeDealSeenButNotPurchased = false;
    }
}
