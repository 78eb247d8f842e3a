using Orvane;

/// <summary>Sends errors to the server, each once a run, when there is a server and the player allows it.</summary>
public sealed class CrashReportSender
{
    readonly List<LogData> errorInSessionData = [];
    LogData? lastError;

    /// <summary>Raised at the first error ever: the player should be asked, and the answer given to <see cref="Answer"/>.</summary>
    public event Action? ConsentNeeded;

    public void Initialize()
    {
        if (CloudConfig.API_URL.Length > 0) Host.Current.Logged += HandleLog;
    }

    public void Answer(bool isAllowed)
    {
        App.SaveData.SendErrorsConsentShowed.Value = true;
        App.SaveData.SendErrors.Value = isAllowed;
        if (isAllowed && lastError != null) ReportError(lastError);
    }

    void HandleLog(LogEntry entry)
    {
        if (entry.Kind != LogKind.Exception) return;
        lastError = new(entry);
        if (App.SaveData.SendErrors.Value) ReportError(lastError);
        else if (!App.SaveData.SendErrorsConsentShowed.Value) ConsentNeeded?.Invoke();
    }

    void ReportError(LogData error)
    {
        if (errorInSessionData.Exists(error.IsSame)) return;
        errorInSessionData.Add(error);
        var description = $"max:{App.SaveData.MaxDoneLevel.Value}";
        if (App.Models.User.IsPaidUser) description += "\npaid";
        if (App.Location is { } level) description += $"\nlevel:{level.Model.LocationData.Number}";
        description += $"\ndevice:{Host.One<Device>().Model}";
        OrvaneMain.Instance.SaveErrorData(error.Message, error.ErrorId, error.Name, error.StackTrace, description);
    }
}
