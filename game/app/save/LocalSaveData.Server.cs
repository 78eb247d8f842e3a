/// <content>What is kept of the server's configuration and of its players, and the adverts watched today.</content>
public sealed partial class LocalSaveData
{
    const string DEFAULT_LIST_SEPARATOR = "|||";

    public LocalSaveString SavedConfigString { get; } = new("Sata.SavedConfig");
    public LocalSaveBool DialogsLoggingEnabled { get; } = new("Data.DialogsLoggingEnabled");
    public LocalSaveString DialogsLoggingList { get; } = new("Data.DialogsLoggingList");
    public LocalSaveDateTime lastLevelMapAdShown { get; } = new("Data.lastLevelMapAdShown");
    public LocalSaveInt levelMapAdShownCount { get; } = new("Data.levelMapAdShownCount");
    public LocalSaveDateTime lastPreDefeatAdShown { get; } = new("Data.lastPreDefeatAdShown");
    public LocalSaveInt preDefeatAdShownCount { get; } = new("Data.preDefeatAdShownCount");

    /// <summary>The configuration that was downloaded last, or null.</summary>
    public ParseConfigData? SavedConfigData { get; private set; }

    /// <summary>Keeps a downloaded configuration for the next start.</summary>
    public void SaveConfig(string configString)
    {
        SavedConfigString.Value = configString;
        InitSavedConfig();
    }

    public void InitSavedConfig()
    {
        if (SavedConfigString.Value.Length > 0) SavedConfigData = ParseConfigData.Parse(SavedConfigString.Value);
    }

    /// <summary>Without a list of kinds, all are logged.</summary>
    public void SetDialogLoggingData(DialogsLoggingData loggingData)
    {
        DialogsLoggingEnabled.Value = loggingData.Enabled;
        DialogsLoggingList.Value = string.Join(DEFAULT_LIST_SEPARATOR, loggingData.EnabledLogTypes);
    }

    public bool IsDialogLoggingEnabled(string dialogType) =>
        DialogsLoggingEnabled.Value
        && (DialogsLoggingList.Value.Length == 0 || DialogsLoggingList.Value.Split(DEFAULT_LIST_SEPARATOR).Contains(dialogType));

    /// <summary>Notes when the server made this player.</summary>
    public void SetCreateTime(string playerId, DateTime date) => CreateTime(playerId).Value = date;

    /// <summary>The earliest date for a player who is not known.</summary>
    public DateTime GetCreateTime(string playerId) => CreateTime(playerId).Value;

    public int GetTodayLevelMapRewardAdsCount() => Today(lastLevelMapAdShown, levelMapAdShownCount);

    public void IncrementTodayLevelMapRewardAdsCount() => CountToday(lastLevelMapAdShown, levelMapAdShownCount);

    public int GetTodayPreDefeatRewardAdsCount() => Today(lastPreDefeatAdShown, preDefeatAdShownCount);

    public void IncrementTodayPreDefeatRewardAdsCount() => CountToday(lastPreDefeatAdShown, preDefeatAdShownCount);

    static LocalSaveDateTime CreateTime(string playerId) => new("PlayerCreateDate." + playerId);

    static int Today(LocalSaveDateTime day, LocalSaveInt count) => day.Value.Date == TimeUtils.Now.Date ? count.Value : 0;

    static void CountToday(LocalSaveDateTime day, LocalSaveInt count)
    {
        count.Value = Today(day, count) + 1;
        day.Value = TimeUtils.Now.Date;
    }
}
