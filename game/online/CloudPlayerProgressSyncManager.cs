using System.Globalization;

namespace Orvane;

/// <summary>
/// Evens out the player's row with what this device holds: what the server knows better is taken over here, and what it lacks is returned as
/// changes of the row. Levels, stars and gifts only ever add up.
/// </summary>
/// <param name="asked">The diamonds when the row was asked for, as if no payment had been open.</param>
sealed class CloudPlayerProgressSyncManager(OrvaneMain cloud, PlayerData row, DiamondBalance asked)
{
    readonly Dictionary<string, object?> changes = [];
    readonly CloudLocalSave save = cloud.DataSave;

    /// <summary>A new installation found its player again.</summary>
    bool IsFirstSync => save.IsFirstCloudSync.Value;

    bool IsFromOtherDevice => row.CurrentDevice != cloud.CurrentDeviceHash;

    bool IsServerNew => row.MaxDoneLevel == 0 && row.Diamonds + row.RealDiamonds == CloudDiamondsManager.StartDiamondCount;

    public Dictionary<string, object?> Merge()
    {
        var isFromElsewhere = IsFirstSync || IsFromOtherDevice;
        cloud.DispatchPlayerDated(row.ObjectId, row.CreateDate);
        MergeDiamonds();
        MergePurchases();
        MergeLevel();
        MergeBoosters();
        MergeDailyBonus();
        MergeFirstRunStep();
        MergePerson();
        save.AllSessionCount.Value = Math.Max(save.AllSessionCount.Value, row.SessionsCount + save.OfflineSessionsCount.Value);
        if (cloud.Gifts.Receive(row.ExtraBoosters) is { } rest) changes[CloudGifts.Column] = rest;
        Tell("CurrentDevice", cloud.CurrentDeviceHash, row.CurrentDevice);
        Tell("version", BuildConfig.VersionInt, row.Version);
        Tell("allowedErrorsCollected", App.SaveData.SendErrors.Value, row.AllowSendErrors);
        Tell("isTest", row.IsTest || AppConfig.CHEATS_ENABLED, row.IsTest);
        save.IsFirstCloudSync.Value = false;
        cloud.OnDispatchDiamondsSyncedSuccess(isFromElsewhere ? CloudDiamondsManager.ServerData : CloudDiamondsManager.SyncNormal);
        return changes;
    }

    void Tell<T>(string column, T value, T known)
    {
        if (!Equals(value, known)) changes[column] = value;
    }

    void MergeDiamonds()
    {
        var server = new DiamondBalance(row.Diamonds, row.RealDiamonds);
        var isKnown = server is { Earned: >= 0, Bought: >= 0 };
        cloud.DiamondsManager.Merge(isKnown ? Merge(server, cloud.DiamondsManager.Known) : asked, asked, server);
    }

    DiamondBalance Merge(DiamondBalance server, DiamondBalance known)
    {
        // What was earned before the player was found again belongs to him as well.
        if (IsFirstSync) return server + (asked - known).AtLeastNone();
        // Another device has written the row. What this one has won, bought or paid since it was last heard is not in it.
        if (IsFromOtherDevice) return IsServerNew ? asked : server + (asked - known);
        var told = cloud.DiamondsManager.Told;
        return new(Best(asked.Earned, server.Earned, told.Earned), Best(asked.Bought, server.Bought, told.Bought));

        static int Best(int own, int known, int told) => known > told ? Math.Max(own, known) : own;
    }

    void MergePurchases()
    {
        if (row.IsPaid) cloud.OnPaid();
        else Tell("isPaid", save.WasAnyPurchase.Value, false);
    }

    /// <summary>The game may have ended before the server was told of a win.</summary>
    void MergeLevel()
    {
        save.MaxDoneLevel.Value = Math.Max(row.MaxDoneLevel, Math.Max(cloud.MaxDoneLevel, App.Models.MapProgressManager.MaxDoneLevel));
        Tell("maxDoneLevel", cloud.MaxDoneLevel, row.MaxDoneLevel);
    }

    void MergeBoosters()
    {
        var boosters = App.Models.User.Boosters;
        if (IsFirstSync)
            foreach (var kept in ItemHelper.GetItemsFromGift(row.Boosters))
                if (boosters.FirstOrDefault(booster => booster.Type == ItemHelper.GetBooster(kept.ItemType)) is { } own && own.Count.Value < kept.Count.Value)
                    own.AddBooster(kept.Count.Value - own.Count.Value);
        Tell("boosters", string.Concat(boosters.Select(static booster => $"[{(int)booster.Type}:{booster.Count.Value}]")), row.Boosters);
    }

    /// <summary>The date and the number of the day come from the side that gave the latest gift. A date that lies ahead would end all gifts.</summary>
    void MergeDailyBonus()
    {
        var known = DateTime.TryParse(row.SmDaBoDate, CultureInfo.InvariantCulture, out var date) && date <= TimeUtils.Now.AddDays(1) ? date : DateTime.MinValue;
        if (known > save.SmartDailyBonusDate) (save.SmartDailyBonusDate, save.SmartDailyBonusIndex.Value) = (known, Math.Max(1, row.SmDaBoIndex));
        else if (known < save.SmartDailyBonusDate)
            (changes["smdbDate"], changes["smdbIndex"]) = (CloudLocalSave.DateText(save.SmartDailyBonusDate), save.SmartDailyBonusIndex.Value);
    }

    /// <summary>Who is found again by his device belongs to the same person as before, though he may have to log in anew.</summary>
    void MergePerson()
    {
        if (save.FacebookUserId.Value.Length == 0 && row is { IsFacebookActive: true, FacebookId: { Length: > 0 } person })
            (save.FacebookUserId.Value, save.IsFBConnectedByApi.Value) = (person, true);
        if (row.FacebookReward == true) save.FbRewardGotten.Value = true;
        else Tell("fbReward", save.FbRewardGotten.Value, false);
    }

    void MergeFirstRunStep()
    {
        save.InitStep = Math.Max(save.InitStep, row.InitStep);
        Tell("initStep", save.InitStep, row.InitStep);
    }
}
