namespace Orvane;

/// <summary>
/// The diamond balance: earned (virtual) and bought (real) diamonds. A change counts at once and is then sent to the player's row.
/// Each change ends in exactly one event, never inside the call that made it; without a player's row it ends well on this device.
/// </summary>
public sealed class CloudDiamondsManager(OrvaneMain cloud)
{
    public const int StartDiamondCount = 1500;

    // The reasons that go with each change of the balance; listeners compare them by value.
    public const string SyncNormal = "normal diamonds sync";
    public const string SyncIapPurchase = "iap diamonds sync";
    public const string SendLocalData = "send to server local data";
    public const string SyncBothDataReal = "synced local and server data with real";
    public const string SyncFBUser = "synced local and server real diamonds for FB user.";
    public const string SyncFirstTime = "first time ^)";
    public const string BuySomething = "change dimamonds buy something";
    public const string ClearDiamonds = "clear diamonds count";
    public const string ClearAllDAta = "clear ALL user data";
    public const string ServerData = "sync server data progress";

    readonly CloudLocalSave save = cloud.DataSave;

    /// <summary>Rises with every change made here, so that an older answer of the server can be told.</summary>
    public int Changes { get; private set; }

    public int VirtDiamondsCount => save.DiamondCount.Value;
    public int RealDiamondCount => save.RealDiamondCount.Value;
    public int TotalDiamondCount => VirtDiamondsCount + RealDiamondCount;

    /// <summary>An addition is never taken back: what the server missed it gets with the next change.</summary>
    public void AddDiamondsToUser(int value)
    {
        save.DiamondCount.Value += value;
        SendChange(SyncBothDataReal);
    }

    public void AddRealDiamondsToUser(int value)
    {
        save.RealDiamondCount.Value += value;
        SendChange(SyncBothDataReal);
    }

    /// <summary>Takes earned diamonds first. When the server refuses, the diamonds come back as earned ones.</summary>
    public void UseDiamonds(int count, Action<UseDiamondsCallbackResult>? resultCallback)
    {
        if (TotalDiamondCount < count)
        {
            resultCallback.SafeInvoke(UseDiamondsCallbackResult.NotEnought);
            return;
        }
        var earned = Math.Min(count, VirtDiamondsCount);
        save.DiamondCount.Value -= earned;
        save.RealDiamondCount.Value -= count - earned;
        SendChange(BuySomething, success =>
        {
            if (!success) save.DiamondCount.Value += count;
            resultCallback.SafeInvoke(success ? UseDiamondsCallbackResult.Success : UseDiamondsCallbackResult.Error);
        });
    }

    /// <summary>Back to the balance of a new player.</summary>
    public void ClearAllDiamonds()
    {
        save.DiamondCount.Value = StartDiamondCount;
        save.RealDiamondCount.Value = 0;
        SendChange(ClearDiamonds);
    }

    /// <summary>Compares with the player's row: more earned diamonds there are taken over, and a change that the server has missed is sent again.</summary>
    public void OnDiamondsReceived(PlayerData serverResult)
    {
        if (serverResult.Diamonds < 0 || serverResult.RealDiamonds < 0) SendChange(SendLocalData);
        else if (VirtDiamondsCount >= serverResult.Diamonds && save.IsDirty.Value) SendChange(SyncBothDataReal);
        else
        {
            save.DiamondCount.Value = Math.Max(VirtDiamondsCount, serverResult.Diamonds);
            cloud.OnDispatchDiamondsSyncedSuccess(SyncNormal);
        }
    }

    void SendChange(string reason, Action<bool>? done = null)
    {
        Changes++;
        save.IsDirty.Value = true;
        if (cloud.PlayerId.Length == 0) DelayedCalls.AddDelayedAction(() => Finish(true), 0);
        else
            cloud.UpdatePlayer(new() { ["diamonds"] = VirtDiamondsCount, ["realDiamond"] = RealDiamondCount }, success =>
            {
                save.IsDirty.Value = !success;
                Finish(success);
            });

        void Finish(bool success)
        {
            if (success) cloud.OnDispatchDiamondsSyncedSuccess(reason);
            else cloud.OnDispatchDiamondsSyncError();
            done?.Invoke(success);
        }
    }
}
