using System.Globalization;

/// <summary>The one way on which the game tells what players do, to everyone who wants to know.</summary>
public sealed class StatisticController
{
    readonly IStatisticProvider[] providers = [new DiagnosticsProvider(), new OrvaneProvider()];

    public void Init() => App.Controllers.Store.PurchaseSucceedEvent += LogPurchase;

    public void LogEvent(string key, Dictionary<string, object?>? parameters = null)
    {
        foreach (var provider in providers) provider.LogEvent(key, parameters ?? []);
    }

    /// <summary>What was paid with practice money is no purchase.</summary>
    void LogPurchase(string product)
    {
        if (PurchaseService.Current.PracticeMoney != null) return;
        var level = App.Location?.Model.LocationData.Number ?? App.Models.MapProgressManager.MaxDoneLevel;
        LogEvent("PayingUser", new() { ["level"] = level.ToString(CultureInfo.InvariantCulture), ["mode"] = "1", ["product"] = product });
        LogEvent("paying_user");
        var price = App.Models.Store.GetDataById(product)?.DefaultPrice ?? 0;
        foreach (var provider in providers) provider.LogPurchase(product, price);
    }
}
