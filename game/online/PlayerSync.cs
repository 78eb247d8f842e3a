namespace Orvane;

/// <summary>
/// All traffic with the player's row. One request is under way at a time, so no older state can overtake a newer one; changes that come
/// meanwhile are joined into the next. A run begins by reading: nothing is sent before the server's progress has been merged.
/// </summary>
sealed class PlayerSync(OrvaneMain cloud, ParseDB parseDB)
{
    Dictionary<string, object?> waiting = [];
    List<Action<bool>> listeners = [];
    bool isBusy, isMerged, isUpdateWanted, isSyncWanted;

    /// <summary>Changes the row as soon as it can be done; the callback hears whether it was.</summary>
    public void Update(Dictionary<string, object?> changes, Action<bool>? callback)
    {
        foreach (var (column, value) in changes) waiting[column] = value;
        if (callback != null) listeners.Add(callback);
        isUpdateWanted = true;
        Next();
    }

    /// <summary>Reads the row and evens out what differs.</summary>
    public void Sync()
    {
        isSyncWanted = true;
        Next();
    }

    /// <summary>The row is new and holds what was here when it was made.</summary>
    public void OnCreated(DiamondBalance sent)
    {
        isMerged = true;
        cloud.DiamondsManager.Known = sent;
        Next();
    }

    /// <summary>The player's row is no longer this one.</summary>
    public void Forget()
    {
        isMerged = isUpdateWanted = isSyncWanted = false;
        waiting = [];
        Answer(false);
    }

    void Next()
    {
        if (isBusy || cloud.PlayerId.Length == 0) return;
        if (isMerged && isUpdateWanted) SendChanges();
        else if (isUpdateWanted || isSyncWanted) Read();
    }

    void Read()
    {
        var (player, asked) = (cloud.PlayerId, cloud.DiamondsManager.BalanceBeforePayment);
        isBusy = true;
        isSyncWanted = false;
        parseDB.FindPlayer(player, rows =>
        {
            isBusy = false;
            if (player != cloud.PlayerId) Next();
            else if (rows is [var row] && row.ObjectId == player) Merge(row, asked);
            else
            {
                isUpdateWanted = false;
                Answer(false);
                if (rows is []) cloud.OnPlayerLost();
            }
        });
    }

    /// <param name="asked">The balance here when the row was as it is given.</param>
    public void Merge(PlayerData row, DiamondBalance asked)
    {
        isMerged = true;
        Dictionary<string, object?> changes;
        try
        {
            changes = new CloudPlayerProgressSyncManager(cloud, row, asked).Merge();
        }
        catch
        {
            // What is here must not replace the row yet: the next change begins by reading it anew.
            isMerged = isUpdateWanted = false;
            Answer(false);
            throw;
        }
        if (changes.Count > 0 || cloud.DiamondsManager.Balance != cloud.DiamondsManager.Known || cloud.DataSave.OfflineSessionsCount.Value > 0) Update(changes, null);
        else Next();
    }

    void SendChanges()
    {
        var (player, changes, heard) = (cloud.PlayerId, waiting, listeners);
        // A level that was won before the row was read may not have been the highest.
        if (changes.ContainsKey("maxDoneLevel")) changes["maxDoneLevel"] = cloud.MaxDoneLevel;
        var diamonds = cloud.DiamondsManager.Tell(changes);
        (waiting, listeners) = ([], []);
        isUpdateWanted = false;
        isBusy = true;
        parseDB.UpdatePlayer(changes, success =>
        {
            isBusy = false;
            if (player == cloud.PlayerId) OnSent(changes, diamonds, success);
            Tell(heard, success);
            Next();
        });
    }

    /// <summary>What was refused goes with the next change, unless that knows better. A gift is looked at anew: there may be another one by then.</summary>
    void OnSent(Dictionary<string, object?> changes, DiamondBalance diamonds, bool success)
    {
        if (success)
        {
            cloud.DiamondsManager.Known = diamonds;
            if (changes.ContainsKey(CloudGifts.Column)) cloud.Gifts.OnRemoved();
        }
        else
        {
            isSyncWanted = false;
            foreach (var (column, value) in changes)
                if (column != CloudGifts.Column && value is not Dictionary<string, object?>) waiting.SafeAdd(column, value);
        }
    }

    void Answer(bool success)
    {
        var heard = listeners;
        listeners = [];
        Tell(heard, success);
    }

    /// <summary>Somebody may keep the player waiting for this, so one who fails must not keep it from the others.</summary>
    static void Tell(List<Action<bool>> heard, bool success)
    {
        foreach (var listener in heard) Host.Current.Try(() => listener(success));
    }
}
