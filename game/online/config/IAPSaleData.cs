using System.Globalization;

namespace Orvane;

/// <summary>A time in which one of the shop's packs is advertised.</summary>
/// <param name="Product">The pack's name at the platform.</param>
/// <param name="StartDate">UTC, as is the end.</param>
/// <param name="OldPrice">What the pack cost before, in US dollars.</param>
/// <param name="Text1">What the sale's dialog says.</param>
public sealed record IAPSaleData(string Product, DateTime StartDate, DateTime EndDate, decimal OldPrice, float Discount, string Text1)
{
    public static IAPSaleData Parse(Dictionary<string, object?> data) =>
        new(data.Get<string>("product"), ReadDate(data, "start"), ReadDate(data, "end"), data.Get<decimal>("oldprice"), data.Get<float>("discount"),
            data.Get<string>("text1"));

    static DateTime ReadDate(Dictionary<string, object?> data, string key)
    {
        const DateTimeStyles Universal = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;
        if (DateTime.TryParse(data.Get<string>(key), CultureInfo.InvariantCulture, Universal, out var date)) return date;
        Log.Error($"Can't parse {key} date from {nameof(IAPSaleData)}");
        return DateTime.MinValue;
    }
}
