using System.Globalization;

namespace Orvane;

/// <content>What the game reports to its server: results, the economy, consent and the daily bonus.</content>
public sealed partial class OrvaneMain
{
    /// <summary>When the daily bonus was taken last, local time.</summary>
    public DateTime SmDaBoDate => DataSave.SmartDailyBonusDate;

    /// <summary>The day of the daily bonus, from 1.</summary>
    public int SmDaBoIndex
    {
        get => DataSave.SmartDailyBonusIndex.Value;
        set => DataSave.SmartDailyBonusIndex.Value = value;
    }

    public void LogVictory(Dictionary<string, object?> data) => parseDB.SaveRow("Victories", data);

    public void LogFailure(Dictionary<string, object?> data) => parseDB.SaveRow("Failures", data);

    public void LogEconomy(Dictionary<string, object?> data) => parseDB.SaveRow("GameEconomy", data);

    public void LogDialogStatistic(Dictionary<string, object?> data) => parseDB.SaveRow("DialogsShowing", data);

    public void LogResetProgress() => parseDB.SaveRow("ResetProgress", []);

    public void LogFreeBonus(Dictionary<string, object?> data) => parseDB.SaveRow("FreeBonus", data);

    public void SaveErrorData(string message, int id, string errorName, string stacktrace, string description) => parseDB.SaveRow("Errors", new()
    {
        ["message"] = message,
        ["errorId"] = id,
        ["name"] = errorName,
        ["stacktrace"] = stacktrace,
        ["description"] = description,
    });

    /// <summary>Notes that the bonus of today was taken.</summary>
    public void SendToServerSmartDailyBonus(DateTime today)
    {
        DataSave.SmartDailyBonusDate = today;
        UpdatePlayer(new() { ["smdbDate"] = today.ToString(CultureInfo.InvariantCulture), ["smdbIndex"] = SmDaBoIndex });
        LogFreeBonus(new() { ["type"] = "SmDaBo", ["product"] = $"SDB{SmDaBoIndex}" });
    }

    /// <summary>Asks whether the player is where consent to personal adverts must be asked for.</summary>
    public void CheckForGDPR(Action<bool> successCallback, Action<string> failedCallback) => parseDB.CheckForGDPR(successCallback, failedCallback);

    public void SaveUserGDPR(bool isInside)
    {
        DataSave.IsUserInsideGDPRRegion.Value = isInside;
        if (IsCloudCreated) UpdatePlayer(new() { ["GDPR"] = isInside });
    }

    /// <summary>Keeps each choice until the server has it.</summary>
    public void SendAdsConsentResult(bool isPersonalizedAds)
    {
        var date = TimeUtils.UtcNow.ToString("dd/MM/yyyy hh:mm", CultureInfo.InvariantCulture);
        DataSave.ConsentLogs = [.. DataSave.ConsentLogs, new(isPersonalizedAds, date)];
        parseDB.SendConsentBatch();
    }
}
