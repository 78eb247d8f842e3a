using System.Globalization;
using System.Text.RegularExpressions;

/// <summary>Works out what an offer would cost without its discount, and how much less than that it costs.</summary>
public static partial class SpecialOffersHelper
{
    /// <summary>All around the number stays as the platform writes it.</summary>
    public static string GetOldPrice(BaseShopOfferData offer)
    {
        var price = App.Controllers.Store.GetLocalizedPriceString(offer.StoreId);
        return Number().Replace(price, CountOldPrice(offer).ToString("N2", CultureInfo.InvariantCulture), 1);
    }

    /// <summary>What the player finds when he compares the two prices, since the old one is rounded.</summary>
    public static int GetDiscount(BaseShopOfferData offer) => GetDiscount(offer.StoreId, CountOldPrice(offer));

    /// <summary>0 where the old price was no higher.</summary>
    public static int GetDiscount(string storeId, decimal oldPrice)
    {
        var price = App.Controllers.Store.GetLocalizedPrice(storeId);
        return oldPrice > price ? (int)Math.Round(100 - 100 * price / oldPrice) : 0;
    }

    /// <summary>Prices end in .99; large ones are whole.</summary>
    public static decimal RoundPrice(decimal price)
    {
        if (price >= 100) return Math.Round(price);
        var whole = Math.Floor(price);
        return price - whole > .2m ? whole + .99m : whole - .01m;
    }

    static decimal CountOldPrice(BaseShopOfferData offer) =>
        RoundPrice(App.Controllers.Store.GetLocalizedPrice(offer.StoreId) * 100 / (100 - offer.Discount));

    [GeneratedRegex(@"\d+([.,]\d+)*")]
    private static partial Regex Number();
}
