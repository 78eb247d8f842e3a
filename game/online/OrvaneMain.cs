namespace Orvane;

/// <summary>
/// The game's one door to its server: who the player is there, what the server should know, and what it answered.
/// Everything counts on this device first; what the server misses it gets later.
/// </summary>
public sealed partial class OrvaneMain : MonoSingleton<OrvaneMain>
{
    readonly ParseDB parseDB;
    readonly CloudStartUp startUp;

    public OrvaneMain()
    {
        DiamondsManager = new(this);
        parseDB = new(this);
        startUp = new(this, parseDB);
        DataSave.MaxDoneLevel.OnUpdate += () => EventUpdateMaxDoneLvl?.Invoke(MaxDoneLevel);
    }

    /// <summary>A new row was made for the player.</summary>
    public event Action? NewPlayerCreated;

    /// <summary>The server should get the results of all levels.</summary>
    public event Action? EventGetScoreData;

    /// <summary>The player is known to have paid.</summary>
    public event Action? EventDisableAds;
    public event Action<int>? EventUpdateMaxDoneLvl;
    public event Action? EventDiamondsSyncError;

    /// <summary>The diamonds have been synced; the argument tells what for.</summary>
    public event Action<string>? EventDiamondsSuccess;

    public CloudLocalSave DataSave { get; } = new();
    public CloudDiamondsManager DiamondsManager { get; }
    public string PlayerId => DataSave.PlayerId.Value;
    public string CurrentDevice => DataSave.CurrentDevice.Value;
    public int MaxDoneLevel => DataSave.MaxDoneLevel.Value;
    public int DiamondCount => DiamondsManager.TotalDiamondCount;
    public bool IsCloudCreated => PlayerId.Length > 0 && CurrentDevice.Length > 0;

    public bool IsPayUser => DataSave.WasAnyPurchase.Value || (PlayerId.Length > 0 && DataSave.PaidUser.Value == PlayerId);

    /// <summary>Tells which device wrote the player's row last.</summary>
    public string CurrentDeviceHash => StringUtil.Md5Sum(CurrentDevice);

    /// <summary>Counts how often the player comes back, and tells the server of a purchase that it does not know yet.</summary>
    public void Initialize()
    {
        if (DataSave.WasPlay.Value) DataSave.AllSessionCount.Value++;
        DataSave.WasPlay.Value = true;
        SendPaidUserToParse();
    }

    /// <summary>Finds or makes the player's rows on the server, once the player has accepted the privacy policy; then evens out what differs.</summary>
    public void StartSync(bool shouldLogUserSession)
    {
        if (!App.Models.ResolverGDPR.IsPPAccepted) return;
        if (shouldLogUserSession) DataSave.OfflineSessionsCount.Value++;
        if (!IsCloudCreated)
        {
            startUp.InitCloud();
            return;
        }
        parseDB.SendConsentBatch();
        var changes = DiamondsManager.Changes;
        parseDB.FindPlayer(PlayerId, OnPlayerFound, startUp.ReplacePlayer);

        // What was earned or spent since the question was asked is missing in the answer.
        void OnPlayerFound(PlayerData player)
        {
            if (changes == DiamondsManager.Changes) DiamondsManager.OnDiamondsReceived(player);
        }
    }

    /// <summary>Without a player's row nothing is sent, and the callback hears that it failed.</summary>
    public void UpdatePlayer(Dictionary<string, object?> data, Action<bool>? callback = null)
    {
        if (PlayerId.Length > 0) parseDB.UpdatePlayer(data, callback);
        else DelayedCalls.AddDelayedAction(() => callback?.Invoke(false), 0);
    }

    public void SetLevelProgressMaxDone(int level)
    {
        DataSave.MaxDoneLevel.Value = level;
        UpdatePlayer(new() { ["maxDoneLevel"] = level });
    }

    /// <summary>Notes a step on the way into the game; a player never goes back on it.</summary>
    public void TryIncrementInitStep(decimal step)
    {
        if (step <= DataSave.InitStep) return;
        DataSave.InitStep = step;
        UpdatePlayer(new() { ["initStep"] = step });
        Log.Info($"TryIncrementInitStep {step}");
    }

    /// <summary>Notes that the player has paid, for good.</summary>
    public void MakePaidPlayer()
    {
        DataSave.PaidUser.Value = PlayerId;
        SendPaidUserToParse();
    }

    public void GetConfig(Action<ParseConfigData?, string> successCallback, Action failedCallback) => parseDB.GetConfig(successCallback, failedCallback);

    public void AddDiamondsToUser(int value) => DiamondsManager.AddDiamondsToUser(value);

    public void AddRealDiamondsToUser(int value) => DiamondsManager.AddRealDiamondsToUser(value);

    public void UseDiamonds(int count, Action<UseDiamondsCallbackResult>? resultCallback) => DiamondsManager.UseDiamonds(count, resultCallback);

    public void ClearAllDiamonds() => DiamondsManager.ClearAllDiamonds();

    public void ClearProgressData()
    {
        LogResetProgress();
        DataSave.ClearProgress();
        parseDB.ClearLevelsProgress(PlayerId);
        UpdatePlayer(new() { ["maxDoneLevel"] = 0, ["resetProgress"] = ParseDB.Increment(1) });
    }

    /// <summary>The server forgets the player too.</summary>
    public void ClearAllData()
    {
        Log.Info("Orvane; clear all data");
        LogResetProgress();
        parseDB.ClearLevelsProgress(PlayerId);
        parseDB.RemoveDevice(CurrentDevice);
        parseDB.RemovePlayer(PlayerId);
        DataSave.ClearAllData();
        OnDispatchDiamondsSyncedSuccess(CloudDiamondsManager.ClearAllDAta);
    }

    internal void OnDispatchDiamondsSyncedSuccess(string reason) => EventDiamondsSuccess?.Invoke(reason);

    internal void OnDispatchDiamondsSyncError() => EventDiamondsSyncError?.Invoke();

    internal void DispatchNewPlayerCreated()
    {
        NewPlayerCreated?.Invoke();
        EventGetScoreData?.Invoke();
    }

    void SendPaidUserToParse()
    {
        if (DataSave.PaidUser.Value.Length == 0 || DataSave.PaidUser.Value != PlayerId) return;
        if (!DataSave.WasAnyPurchase.Value)
        {
            UpdatePlayer(new() { ["isPaid"] = true }, UpdatePayUserResult);
            EventDisableAds?.Invoke();
        }
        else DataSave.PaidUser.Value = "";
    }

    void UpdatePayUserResult(bool success)
    {
        if (!success) return;
        DataSave.WasAnyPurchase.Value = true;
        DataSave.PaidUser.Value = "";
    }
}
