/// <summary>Sends errors to the server, each once a run, when there is a server and the player allows it.</summary>
public sealed class CrashReportSender
{
    readonly List<LogData> errorInSessionData = [];
    LogData? lastError;

    static LocalSaveData Save => App.SaveData;

    public void Initialize()
    {
        if (CloudConfig.API_URL.Length > 0) Host.Current.Logged += HandleLog;
    }

    void HandleLog(LogEntry entry)
    {
        if (entry.Kind != LogKind.Exception) return;
        lastError = new(entry);
        if (Save.SendErrors.Value) ReportError(lastError);
        else if (!Save.SendErrorsConsentShowed.Value) ShowNativeDialog();
    }

    /// <summary>Asks at the first error ever, and never again, even when the player leaves without an answer.</summary>
    void ShowNativeDialog()
    {
        Save.SendErrorsConsentShowed.Value = true;
        // In a step of its own: whatever has failed may be a part of the interface.
        Host.Current.Post(() => UIManager.OpenDialog<NativeInfoDialog>().Initialize(
            new NativeInfoDialogData(LocalizationFieldKey.title_allow, LocalizationFieldKey.desc_allow)
            .AddButton(LocalizationFieldKey.b1_allow, OnLogErrorsAllowed, true)
            .AddButton(LocalizationFieldKey.b2_allow, null, true)));
    }

    void OnLogErrorsAllowed()
    {
        Save.SendErrors.Value = true;
        if (lastError != null) ReportError(lastError);
    }

    void ReportError(LogData error)
    {
        if (errorInSessionData.Exists(error.IsSame)) return;
        errorInSessionData.Add(error);
        var description = $"max:{Save.MaxDoneLevel.Value}";
        if (App.Models.User.IsPaidUser) description += "\npaid";
        if (App.Location is { } level) description += $"\nlevel:{level.Model.LocationData.Number}";
        description += $"\ndevice:{Host.One<Device>().Model}";
        OrvaneMain.Instance.SaveErrorData(error.Message, error.ErrorId, error.Name, error.StackTrace, description);
    }
}
