using System.Text.Json.Serialization;

/// <summary>
/// Where the chest event stands. What belongs to an earlier step may still be noted here, so every question asks for the step first.
/// </summary>
public sealed partial class EventLevelUpProgress : EventBaseProgress
{
    [JsonInclude] public LevelUpEventState state { get; private set; }
    [JsonInclude] public LevelUpChestOnMapProgress chestOnMapProgress { get; private set; } = new();
    [JsonInclude] public LevelUpKeyOnMapProgress keyOnMapProgress { get; private set; } = new();
    [JsonInclude] public LevelUpKeyExpiredProgress keyExpiredProgress { get; private set; } = new();
    [JsonInclude] public LevelUpChestOpenedProgress chestOpenedProgress { get; private set; } = new();

    public override bool IsEventRunning => state != LevelUpEventState.Inactive;
    public bool ChestShouldAppear => state == LevelUpEventState.ChestOnMap && chestOnMapProgress.ChestShouldAppear;
    public bool ChestIsVisibleOnLevel => state == LevelUpEventState.ChestOnMap && !chestOnMapProgress.ChestShouldAppear;
    public int ChestPositionLevel => chestOnMapProgress.ChestPositionLevel;
    public int KeyPositionLevel => keyOnMapProgress.KeyPositionLevel;
    public bool IsFirstKey => keyOnMapProgress.IsFirstKey;
    public bool KeyShouldAppear => state == LevelUpEventState.KeyOnMap && keyOnMapProgress.KeyShouldAppear;

    /// <summary>The chest still stands on its level, which the player has reached.</summary>
    public bool ChestShouldFly => KeyShouldAppear && IsFirstKey;
    public bool ChestShouldOpen => state == LevelUpEventState.KeyOnMap && keyOnMapProgress.ChestShouldOpen;
    public bool NeedAnnounceKeyExpire => state == LevelUpEventState.KeyExpired && keyExpiredProgress.NeedAnnounceKeyExpired;
    public DateTime ChestAppeared => ParseDateHelper.GetTime(chestOnMapProgress.DateChestAppear);
    public DateTime KeyCloseTime => ParseDateHelper.GetTime(keyOnMapProgress.KeyCloseTime);
    public DateTime KeyRestoreTime => ParseDateHelper.GetTime(keyExpiredProgress.KeyRestoreTime);
    public DateTime ChestRestoreTime => ParseDateHelper.GetTime(chestOpenedProgress.ChestRestoreTime);

    static int NextLevel => App.Models.MapProgressManager.MaxDoneLevel + 1;

    public bool IsChestAchieved() => state == LevelUpEventState.ChestOnMap && NextLevel >= ChestPositionLevel;

    public bool IsKeyGained() => state == LevelUpEventState.KeyOnMap && NextLevel >= KeyPositionLevel;

    /// <summary>A key that was reached never runs out.</summary>
    public bool IsKeyOutOfTime() => state == LevelUpEventState.KeyOnMap && TimeUtils.Now > KeyCloseTime && !KeyShouldAppear && !ChestShouldOpen;

    public bool IsKeyReadyToRestore() => state == LevelUpEventState.KeyExpired && TimeUtils.Now > KeyRestoreTime;

    public bool IsChestReadyToRestore() => state == LevelUpEventState.ChestOpened && TimeUtils.Now > ChestRestoreTime;

    /// <summary>Nobody waits longer than was meant because the clock was wrong when the wait began.</summary>
    public void LimitWaits(EventLevelUpConfig config)
    {
        if (KeyCloseTime > TimeUtils.Now.AddHours(config.KeyFoundDuration))
            Change(() => keyOnMapProgress.KeyCloseTime = After(config.KeyFoundDuration));
        if (KeyRestoreTime > TimeUtils.Now.AddHours(config.KeyRestore)) Change(() => keyExpiredProgress.KeyRestoreTime = After(config.KeyRestore));
        if (ChestRestoreTime > TimeUtils.Now.AddHours(config.ChestDelay))
            Change(() => chestOpenedProgress.ChestRestoreTime = After(config.ChestDelay));
    }

    public void ClearEvent()
    {
        state = LevelUpEventState.Inactive;
        chestOnMapProgress = new();
        keyOnMapProgress = new();
        keyExpiredProgress = new();
        chestOpenedProgress = new();
        SaveChanges();
    }

    /// <summary>Places a chest, unless its key could fall beyond the last level.</summary>
    public void ShowChest(int levelsFromCurrent, int keyFromChestLevelsCount)
    {
        if (state != LevelUpEventState.Inactive && !IsChestReadyToRestore()) return;
        if (NextLevel + levelsFromCurrent + keyFromChestLevelsCount > AppConfig.LevelCount) return;
        state = LevelUpEventState.ChestOnMap;
        chestOnMapProgress = new()
        {
            ChestShouldAppear = true,
            ChestPositionLevel = NextLevel + levelsFromCurrent,
            DateChestAppear = ParseDateHelper.TimeToString(TimeUtils.UtcNow),
        };
        SaveChanges();
    }

    /// <summary>The player has heard of the chest.</summary>
    public void AppearChest()
    {
        chestOnMapProgress.ChestShouldAppear = false;
        SaveChanges();
    }

    /// <summary>Places a key once the chest is reached, or the wait for another key is over.</summary>
    public void ShowKey(int levelsFromChest, bool firstShow)
    {
        if (!IsChestAchieved() && !IsKeyReadyToRestore()) return;
        state = LevelUpEventState.KeyOnMap;
        keyOnMapProgress.KeyShouldAppear = true;
        keyOnMapProgress.KeyPositionLevel = NextLevel + levelsFromChest;
        keyOnMapProgress.ChestShouldOpen = false;
        keyOnMapProgress.IsFirstKey = firstShow;
        SaveChanges();
    }

    /// <summary>The player has heard of the key, and its time begins to run.</summary>
    public void AppearKey(int hoursClose)
    {
        keyOnMapProgress.KeyShouldAppear = false;
        keyOnMapProgress.KeyCloseTime = After(hoursClose);
        SaveChanges();
    }

    public void HideKey(int restoreHours)
    {
        if (!IsKeyOutOfTime()) return;
        state = LevelUpEventState.KeyExpired;
        keyExpiredProgress = new() { KeyRestoreTime = After(restoreHours), NeedAnnounceKeyExpired = true };
        SaveChanges();
    }

    public void MarkExpireKeyAnnounced()
    {
        keyExpiredProgress.NeedAnnounceKeyExpired = false;
        SaveChanges();
    }

    /// <summary>The player has reached the key; the chest opens on the map.</summary>
    public void MarkChestGained()
    {
        keyOnMapProgress.ChestShouldOpen = true;
        SaveChanges();
    }

    public void OpenChest(int restoreChestHours)
    {
        if (!ChestShouldOpen) return;
        chestOpenedProgress.ChestRestoreTime = After(restoreChestHours);
        state = LevelUpEventState.ChestOpened;
        SaveChanges();
    }

    void Change(Action change)
    {
        change();
        SaveChanges();
    }

    static string After(int hours) => ParseDateHelper.TimeToString(TimeUtils.Now.AddHours(hours));
}
