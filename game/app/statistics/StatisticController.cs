using System.Globalization;

/// <summary>The one way on which the game tells what players do, to everyone who wants to know.</summary>
public sealed class StatisticController
{
    readonly IStatisticProvider[] providers = [new DiagnosticsProvider(), new OrvaneProvider()];

    public void LogEvent(string key, Dictionary<string, object?>? parameters = null)
    {
        foreach (var provider in providers) provider.LogEvent(key, parameters ?? []);
    }

    /// <summary>What was paid with practice money is no purchase.</summary>
    /// <param name="isFirst">The player has never paid before.</param>
    public void LogPurchase(IPurchaseItem item, bool isFirst)
    {
        if (PurchaseService.Current.PracticeMoney != null) return;
        if (isFirst)
        {
            var level = App.Location?.Model.LocationData.Number ?? App.Models.MapProgressManager.MaxDoneLevel;
            LogEvent("PayingUser", new() { ["level"] = level.ToString(CultureInfo.InvariantCulture), ["mode"] = "1", ["product"] = item.StoreId });
            LogEvent("paying_user");
        }
        foreach (var provider in providers) provider.LogPurchase(item.StoreId, item.DefaultPrice);
    }
}
