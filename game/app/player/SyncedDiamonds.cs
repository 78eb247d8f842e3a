/// <summary>
/// The diamond balance as the game shows it. The cloud layer has the true count; the shown one runs ahead while an addition is being written,
/// and nothing can be spent until then.
/// </summary>
public sealed class SyncedDiamonds
{
    readonly LocalSaveInt currentViewValue = new("SyncedDiamonds.currentValue");
    bool isNowSyncing, isInitialized;

    /// <summary>Raised when the shown balance changes.</summary>
    public event Action<UpdateDiamondsData>? UpdateEvent;

    /// <summary>What can be spent.</summary>
    public int TotalCount => OrvaneMain.Instance.DiamondCount;

    public int ViewValue => currentViewValue.Value;

    /// <summary>Begins to follow the cloud's count. Calling it again changes nothing.</summary>
    public void Initialize()
    {
        if (isInitialized) return;
        isInitialized = true;
        OrvaneMain.Instance.EventDiamondsSuccess += OnDiamondsSuccess;
        OrvaneMain.Instance.EventDiamondsSyncError += () => isNowSyncing = false;
        App.Controllers.ClearProgress.OnClearedAllData += OnClearProgress;
        App.Controllers.ClearProgress.OnClearedProgressData += OnClearProgress;
        currentViewValue.Value = TotalCount;
    }

    /// <summary>Adds diamonds that were earned.</summary>
    public void AddDiamonds(int value)
    {
        App.Media.Sfx.PlaySound(App.Media.Config.UISounds.SDBAddCoins);
        BeginAddition(value, CloudDiamondsManager.SyncNormal);
        OrvaneMain.Instance.AddDiamondsToUser(value);
        App.Controllers.StatisticController.LogEvent("earn_virtual_currency", new() { ["virtual_currency_name"] = "coins", ["value"] = value });
    }

    /// <summary>Adds diamonds that were bought.</summary>
    public void AddRealDiamonds(int value)
    {
        BeginAddition(value, CloudDiamondsManager.SyncIapPurchase);
        OrvaneMain.Instance.AddRealDiamondsToUser(value);
    }

    /// <summary>The callback hears the result exactly once.</summary>
    public void UseDiamonds(int count, Action<UseDiamondsCallbackResult>? callback)
    {
        if (TotalCount < count) callback?.Invoke(UseDiamondsCallbackResult.NotEnought);
        else if (isNowSyncing) callback?.Invoke(UseDiamondsCallbackResult.Error);
        else OrvaneMain.Instance.UseDiamonds(count, callback);
    }

    public void Clear() => OrvaneMain.Instance.ClearAllDiamonds();

    void BeginAddition(int value, string reason)
    {
        Show(TotalCount + value, reason);
        isNowSyncing = true;
    }

    void OnDiamondsSuccess(string reason)
    {
        isNowSyncing = false;
        if (ViewValue == TotalCount) return;
        Show(TotalCount, reason);
        if (reason == CloudDiamondsManager.BuySomething) App.Controllers.StatisticController.LogEvent("diamonds_spent");
    }

    void OnClearProgress() => Show(TotalCount, CloudDiamondsManager.ClearDiamonds);

    /// <summary>
    /// Nobody sees diamonds that the end of the game could take back. What belongs to them changes in the same step, and goes to disk with them.
    /// </summary>
    void Show(int value, string reason)
    {
        currentViewValue.Value = value;
        // A view that fails must not keep the diamonds from the player.
        Host.Current.Post(() => Host.One<Settings>().Keep(() => UpdateEvent.SafeInvoke(new(value, reason))));
    }
}
