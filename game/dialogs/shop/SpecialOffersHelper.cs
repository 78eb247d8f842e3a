using System.Globalization;
using System.Text.RegularExpressions;

/// <summary>Works out what an offer would cost without its discount.</summary>
public static partial class SpecialOffersHelper
{
    /// <summary>All around the number stays as the platform writes it.</summary>
    public static string GetOldPrice(BaseShopOfferData offer)
    {
        var store = App.Controllers.Store;
        var old = RoundPrice(store.GetLocalizedPrice(offer.StoreId) * 100 / (100 - offer.Discount));
        return Number().Replace(store.GetLocalizedPriceString(offer.StoreId), old.ToString("N2", CultureInfo.InvariantCulture), 1);
    }

    /// <summary>Prices end in .99; large ones are whole.</summary>
    public static decimal RoundPrice(decimal price)
    {
        if (price >= 100) return Math.Round(price);
        var whole = Math.Floor(price);
        return price - whole > .2m ? whole + .99m : whole - .01m;
    }

    [GeneratedRegex(@"\d+([.,]\d+)*")]
    private static partial Regex Number();
}
