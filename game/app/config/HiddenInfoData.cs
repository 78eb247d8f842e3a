using System.Globalization;

/// <summary>What the hidden diagnostics dialog shows: facts about the player and the build, and a log for each source.</summary>
public sealed class HiddenInfoData
{
    readonly Dictionary<HiddenInfoSource, List<(DateTime Time, string Message)>> logs = [];

    public void AddLog(HiddenInfoSource source, string logMessage)
    {
        if (!logs.TryGetValue(source, out var log)) logs[source] = log = [];
        log.Add((TimeUtils.UtcNow, logMessage));
    }

    public List<string> GetInfo(HiddenInfoSource source) =>
    [
        .. GetMainInfo(source).Select(static line => $"<b>{line}</b>"),
        .. logs.GetValueOrDefault(source, [])
        .Select(static entry => $"[{entry.Time.ToLocalTime().ToString("HH:mm:ss", CultureInfo.InvariantCulture)}] {entry.Message}"),
    ];

    static string[] GetMainInfo(HiddenInfoSource source) => source switch
    {
        HiddenInfoSource.General => GetGeneralInfo(),
        HiddenInfoSource.FB => [$"Initialized = {FacebookApi.Network is { IsInitialized: true }}", $"Loggged In = {FacebookApi.IsLoggedIn}"],
        _ => [],
    };

    /// <summary>The device's id is enough to pretend to be it, so only its end is shown.</summary>
    static string[] GetGeneralInfo() =>
    [
        "Player ID: " + OrvaneMain.Instance.PlayerId,
        "Device ID: " + OrvaneMain.Instance.CurrentDevice,
        "Device unique ID: ..." + string.Concat(OrvaneMain.Instance.DataSave.DeviceIFA.Value.TakeLast(4)),
        $"Game version: {BuildConfig.VersionInt}",
        $"Server version: {App.Models.RemoteConfig.serverGameVersion}",
        "Market ID: " + AppConfig.PackageId,
    ];
}
