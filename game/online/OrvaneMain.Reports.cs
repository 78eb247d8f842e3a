using System.Globalization;

namespace Orvane;

/// <content>What the game reports to its server: results, the economy, consent and the daily bonus.</content>
public sealed partial class OrvaneMain
{
    bool isConsentOnItsWay;

    /// <summary>When the daily bonus was taken last, local time.</summary>
    public DateTime SmDaBoDate => DataSave.SmartDailyBonusDate;

    /// <summary>The day of the daily bonus, from 1.</summary>
    public int SmDaBoIndex
    {
        get => DataSave.SmartDailyBonusIndex.Value;
        set => DataSave.SmartDailyBonusIndex.Value = value;
    }

    public void LogVictory(Dictionary<string, object?> data) => Requests.SaveRow("Victories", data);

    public void LogFailure(Dictionary<string, object?> data) => Requests.SaveRow("Failures", data);

    public void LogEconomy(Dictionary<string, object?> data) => SaveWithLevel("GameEconomy", data);

    public void LogDialogStatistic(Dictionary<string, object?> data) => SaveWithLevel("DialogsShowing", data);

    public void LogResetProgress() => SaveWithLevel("ResetProgress", []);

    /// <summary>Something that the player got for nothing.</summary>
    public void LogFreeBonus(Dictionary<string, object?> data) => SaveWithDiamonds("FreeBonus", data);

    /// <summary>Something that the player has paid for.</summary>
    /// <param name="count">The purchases on this device so far, with this one.</param>
    public void LogIAPs(Dictionary<string, object?> data, int count)
    {
        data["counter"] = count;
        DataSave.Purchases.Value++;
        UpdatePlayer([]);
        SaveWithDiamonds("IAPs", data);
    }

    /// <summary>The makers' own errors are kept apart from those of players.</summary>
    public void SaveErrorData(string message, int id, string errorName, string stacktrace, string description)
    {
        var row = new Dictionary<string, object?> { ["message"] = message, ["errorId"] = id };
        foreach (var (column, text) in ((string, string)[])[("name", errorName), ("stacktrace", stacktrace), ("description", description)])
            if (text.Length > 0) row[column] = text;
        Requests.SaveRow(AppConfig.DEV_BUILD || AppConfig.CHEATS_ENABLED ? "ErrorsDev" : "Errors", row);
    }

    /// <summary>
    /// Notes that the bonus of today was taken. The note reaches the disk together with the bonus, and the server hears of it only then: no end of
    /// the game can part them.
    /// </summary>
    public void SendToServerSmartDailyBonus(DateTime today)
    {
        DataSave.SmartDailyBonusDate = today;
        Host.One<Settings>().Keep(() =>
        {
            UpdatePlayer(new() { ["smdbDate"] = CloudLocalSave.DateText(today), ["smdbIndex"] = SmDaBoIndex });
            LogFreeBonus(new() { ["type"] = "SmDaBo", ["product"] = $"SDB{SmDaBoIndex}" });
        });
    }

    /// <summary>Asks whether the player is where consent to personal adverts must be asked for.</summary>
    public void CheckForGDPR(Action<bool> successCallback, Action<string> failedCallback) => Requests.CheckForGDPR(successCallback, failedCallback);

    public void SaveUserGDPR(bool isInside)
    {
        DataSave.IsUserInsideGDPRRegion.Value = isInside;
        if (IsCloudCreated) UpdatePlayer(new() { ["GDPR"] = isInside });
    }

    /// <summary>Keeps each choice until the server has it.</summary>
    public void SendAdsConsentResult(bool isPersonalizedAds)
    {
        var date = TimeUtils.UtcNow.ToString("dd/MM/yyyy HH:mm", CultureInfo.InvariantCulture);
        DataSave.ConsentLogs = [.. DataSave.ConsentLogs, new(isPersonalizedAds, date)];
        SendConsents();
    }

    /// <summary>Sends the choices that wait. Those that are refused, or made meanwhile, wait for the next time.</summary>
    void SendConsents()
    {
        var waiting = DataSave.ConsentLogs;
        if (isConsentOnItsWay || !IsCloudCreated || waiting.Count == 0) return;
        isConsentOnItsWay = true;
        Requests.SendConsentBatch(waiting, made =>
        {
            isConsentOnItsWay = false;
            var left = DataSave.ConsentLogs;
            foreach (var (choice, isKnown) in waiting.Zip(made))
                if (isKnown) left.Remove(choice);
            DataSave.ConsentLogs = left;
        });
    }

    void SaveWithLevel(string className, Dictionary<string, object?> row)
    {
        row.SafeAdd("maxDoneLevel", MaxDoneLevel);
        Requests.SaveRow(className, row);
    }

    void SaveWithDiamonds(string className, Dictionary<string, object?> row)
    {
        row.SafeAdd("diamondsLeft", DiamondsManager.Balance.Earned);
        row.SafeAdd("realDiamondsLeft", DiamondsManager.Balance.Bought);
        Requests.SaveRow(className, row);
    }
}
