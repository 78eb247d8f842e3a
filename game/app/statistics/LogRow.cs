/// <summary>Begins the rows of the server's logs with the columns that they share.</summary>
static class LogRow
{
    public static Dictionary<string, object?> Begin(int level) => new()
    {
        ["levelNum"] = level,
        ["platform"] = SettingsData.PlatformId,
        ["installDateTime"] = StringUtil.ToParseDateFormat(App.SaveData.InstallDate.Value),
        ["levelMode"] = App.Controllers.LevelModeController.LevelMode,
    };

    /// <param name="played">The level whose losses are told.</param>
    public static Dictionary<string, object?> Begin(int level, int played)
    {
        var row = Begin(level);
        row["isPaid"] = App.Models.User.IsPaidUser;
        row["loses"] = App.SaveData.GetLosesCount(played);
        return row;
    }
}
