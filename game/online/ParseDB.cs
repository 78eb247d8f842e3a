namespace Orvane;

/// <summary>Every request that the game sends to its server. Each reports once, never inside the call.</summary>
sealed class ParseDB(OrvaneMain cloud)
{
    const int MAX_BATCH_COUNT = 50;
    const string Player = "Player", Device = "Device";

    readonly ParseSender parse = new();
    readonly CloudLocalSave save = cloud.DataSave;

    public static Dictionary<string, object?> Increment(int amount) => new() { ["__op"] = "Increment", ["amount"] = amount };

    public void GetConfig(Action<ParseConfigData?, string> successCallback, Action failedCallback) =>
        parse.Config(text => successCallback(ParseConfigData.Parse(text), text), _ => failedCallback());

    public void CheckForGDPR(Action<bool> successCallback, Action<string> failedCallback) => parse.Code(
        "isGDPR", [],
        text =>
        {
            if (Json.ParseObject(text)?.GetValueOrDefault("result") is bool isInside) successCallback(isInside);
            else failedCallback(text);
        },
        failedCallback);

    /// <summary>Sends the choices that wait. Those that were made meanwhile wait for the next time.</summary>
    public void SendConsentBatch()
    {
        var waiting = save.ConsentLogs.Take(MAX_BATCH_COUNT).ToList();
        if (waiting.Count == 0) return;
        parse.Batch(
            waiting.ConvertAll(change => new Dictionary<string, object?>
            {
                ["method"] = "POST",
                ["path"] = "/parse/classes/Consent",
                ["body"] = new Dictionary<string, object?>
                {
                    ["type"] = "personalisedAds",
                    ["accepted"] = change.state,
                    ["playerId"] = Pointer(Player, cloud.PlayerId),
                    ["deviceId"] = Pointer(Device, cloud.CurrentDevice),
                    ["acceptionDateUTC"] = change.date,
                },
            }),
            _ => save.ConsentLogs = [.. save.ConsentLogs.Skip(waiting.Count)],
            error => Log.Warning("RunBatchRequests, err:" + error));
    }

    /// <summary>Looks for this device: one of three callbacks hears whether it was found, is not there, or could not be looked for.</summary>
    public void IsDeviceIFAinDB(Action<DeviceData> found, Action missing, Action failed) => parse.Code(
        "isDeviceIFAinDB", new() { ["uniqueId"] = save.DeviceIFA.Value, ["adId"] = save.AdID.Value },
        text =>
        {
            if (DeviceData.ParseJSON(text) is not { } devices) failed();
            else if (devices.Count == 0) missing();
            else found(devices[0]);
        },
        _ => failed());

    public void CreateNewDevice(Action<CreateParseObjectResult?> callback)
    {
        var row = new Dictionary<string, object?>
        {
            ["version"] = BuildConfig.VersionInt,
            ["platform"] = CloudConfig.Platform,
            ["os"] = Host.One<Device>().System,
            ["name"] = Host.One<Device>().Model,
            ["uniqueId"] = save.DeviceIFA.Value,
            ["adId"] = save.AdID.Value,
        };
        if (cloud.PlayerId.Length > 0) row["playerId"] = Pointer(Player, cloud.PlayerId);
        Create(Device, row, callback);
    }

    /// <summary>Links this device's row to the player.</summary>
    public void UpdateDevice() => parse.Put(
        Device, cloud.CurrentDevice,
        new()
        {
            ["uniqueId"] = save.DeviceIFA.Value,
            ["adId"] = save.AdID.Value,
            ["version"] = BuildConfig.VersionInt,
            ["playerId"] = Pointer(Player, cloud.PlayerId),
        },
        static _ => { }, static error => Log.Warning("UpdateDevice, err:" + error));

    /// <summary>Reads the player's row. Nobody hears when the server does not answer: there will be another time.</summary>
    public void FindPlayer(string objectId, Action<PlayerData> found, Action missing) => parse.Get(
        Player, new() { ["objectId"] = objectId },
        text =>
        {
            if (PlayerData.ParseJSON(text) is not { } players) Log.Warning("FindPlayer, no rows in: " + text);
            else if (players.Count == 0) missing();
            else found(players[0]);
        },
        static error => Log.Warning("FindPlayer, err:" + error));

    /// <summary>Makes a row that carries the player's progress.</summary>
    public void CreateNewPlayer(Action<CreateParseObjectResult?> callback) => Create(
        Player,
        new()
        {
            ["maxDoneLevel"] = cloud.MaxDoneLevel,
            ["fbId"] = "",
            ["fbActive"] = false,
            ["diamonds"] = save.DiamondCount.Value,
            ["realDiamond"] = save.RealDiamondCount.Value,
            ["iOS"] = false,
            ["android"] = false,
            ["GDPR"] = save.IsUserInsideGDPRRegion.Value,
            ["isPaid"] = save.WasAnyPurchase.Value,
            ["version"] = BuildConfig.VersionInt,
            ["CurrentDevice"] = cloud.CurrentDeviceHash,
        },
        callback);

    /// <summary>Changes the player's row. Sessions that the server has not counted go with it.</summary>
    public void UpdatePlayer(Dictionary<string, object?> updateObject, Action<bool>? callback)
    {
        var sessions = save.OfflineSessionsCount.Value;
        if (sessions > 0) updateObject["sessionsCount"] = Increment(sessions);
        save.OfflineSessionsCount.Value = 0;
        updateObject.SafeAdd("GDPR", save.IsUserInsideGDPRRegion.Value);
        parse.Put(
            Player, cloud.PlayerId, updateObject,
            _ => callback?.Invoke(true),
            error =>
            {
                save.OfflineSessionsCount.Value += sessions;
                Log.Warning("UpdatePlayer, err:" + error);
                callback?.Invoke(false);
            });
    }

    public void RemovePlayer(string playerId) => Run("removePlayer", "playerId", playerId);

    public void RemoveDevice(string deviceId) => Run("removeDevice", "deviceId", deviceId);

    public void ClearLevelsProgress(string playerId) => Run("removeLevels", "playerId", playerId);

    /// <summary>Adds a row to one of the logs that only the server's owner reads.</summary>
    public void SaveRow(string className, Dictionary<string, object?> row)
    {
        if (cloud.PlayerId.Length > 0) row.SafeAdd("playerId", Pointer(Player, cloud.PlayerId));
        row.SafeAdd("version", BuildConfig.VersionInt);
        row.SafeAdd("maxDoneLevel", cloud.MaxDoneLevel);
        parse.Post(className, row, static _ => { }, error => Log.Warning($"{className}, err:{error}"));
    }

    static Dictionary<string, object?> Pointer(string className, string objectId) =>
        new() { ["__type"] = "Pointer", ["className"] = className, ["objectId"] = objectId };

    void Create(string className, Dictionary<string, object?> row, Action<CreateParseObjectResult?> callback) => parse.Post(
        className, row,
        text => callback(CreateParseObjectResult.ParseJSON(text)),
        error =>
        {
            Log.Warning($"{className} can't be created: {error}");
            callback(null);
        });

    void Run(string function, string key, string id)
    {
        if (id.Length > 0) parse.Code(function, new() { [key] = id }, static _ => { }, error => Log.Warning($"{function}, err:{error}"));
    }
}
