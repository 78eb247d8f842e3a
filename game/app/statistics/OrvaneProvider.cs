/// <summary>Tells the game's own server of each purchase.</summary>
public sealed class OrvaneProvider : IStatisticProvider
{
    public void LogEvent(string key, IReadOnlyDictionary<string, object?> parameters) { }

    public void LogPurchase(string product, decimal price) => OrvaneMain.Instance.LogIAPs(
        new(LogRow.Begin(App.SaveData.LastShowedLevel.Value))
        {
            ["product"] = product,
            ["location"] = (int)App.Controllers.Store.currentPurchaseLocation,
            ["maxDoneLevel"] = App.Models.MapProgressManager.MaxDoneLevel,
            ["price"] = price,
        },
        App.SaveData.PurchasesCount.Value);
}
