/// <summary>One look of an offer: what it holds, how much less it costs, and how long it stays.</summary>
public sealed class ShopOfferContent : Component
{
    [Bind] readonly Label? discountText = null, oldPriceText = null;
    [Bind] readonly Countdown? timerText = null;

    /// <summary>Shows the offer in its look, and hides the others that lie in the same view.</summary>
    public static void Show(SceneObject view, BaseShopOfferData offer)
    {
        var looks = new ImageDictionary<ShopOfferViewType>(view, "looks");
        looks.ShowOnly(offer.ViewType);
        if (looks.TryGetValue(offer.ViewType, out var look)) Binder.Attach<ShopOfferContent>(look).Fill(offer);
    }

    void Fill(BaseShopOfferData offer)
    {
        if (discountText != null) discountText.Text = $"{SpecialOffersHelper.GetDiscount(offer)}%";
        if (oldPriceText != null) oldPriceText.Text = SpecialOffersHelper.GetOldPrice(offer);
        if (timerText != null) timerText.Until = App.Controllers.ShopOffers.GetExpire(offer);
        foreach (var (type, item) in new ImageDictionary<ItemType>(Object, "itemsDictionary"))
        {
            var count = offer.Items.GetValueOrDefault(type);
            item.IsOn = count > 0;
            item.FindBelow<Label>(inactive: true)!.Text = type == ItemType.Diamonds ? $"{count}" : $"x{count}";
        }
    }
}
