/// <summary>
/// A chest waits some levels ahead. Who reaches it takes it along and gets a day or so to reach its key, which opens it. A lost key comes
/// back after a while, and so does the chest.
/// </summary>
public sealed class LevelUpGameEvent : BaseGameEvent<EventLevelUpConfig, EventLevelUpProgress>
{
    Action? chestAppears, keyAppears, chestOpened;
    Action<int>? chestFlies;

    /// <summary>The placed chest, or key, must come up on the map.</summary>
    public event Action? OnAppearChest { add => chestAppears = chestAppears.With(value); remove => chestAppears -= value; }
    public event Action? OnAppearKey { add => keyAppears = keyAppears.With(value); remove => keyAppears -= value; }

    /// <summary>The chest leaves its level for its button at the map's side.</summary>
    public event Action<int>? OnChestFly { add => chestFlies = chestFlies.With(value); remove => chestFlies -= value; }

    public event Action? OnKeyDisappear;
    public event Action? OnChestOpen { add => chestOpened = chestOpened.With(value); remove => chestOpened -= value; }

    public int KeyFoundDuration => Config!.KeyFoundDuration;

    /// <summary>The player is on the way to a chest or a key.</summary>
    public bool IsAtStake =>
        IsValid && Progress is { ChestIsVisibleOnLevel: true } or { state: LevelUpEventState.KeyOnMap } && !Progress.IsKeyOutOfTime();

    static int MaxDoneLevel => App.Models.MapProgressManager.MaxDoneLevel;

    public bool EventCanStart() => Config!.Enabled && Config.IsAvailableByLevel();

    /// <summary>A key must lie within the map.</summary>
    public bool KeyCouldBePlaced() => MaxDoneLevel + Config!.LevelsFoundKey + 1 <= AppConfig.LevelCount;

    /// <summary>Takes the event on by one step at most.</summary>
    public void UpdateEventState()
    {
        if (!IsValid) return;
        if (!EventCanStart()) Stop();
        else TakeStep(Config!, Progress!);
        App.Controllers.LevelModeController.UpdateLevelMode();
    }

    public void AppearChest()
    {
        Progress!.AppearChest();
        chestAppears.SafeInvoke();
    }

    public void AppearKey()
    {
        if (Progress!.ChestShouldFly) chestFlies.SafeInvoke(Progress.ChestPositionLevel);
        Progress.AppearKey(KeyFoundDuration);
        keyAppears.SafeInvoke();
    }

    /// <summary>Takes away a key whose time is over.</summary>
    public void HideKey()
    {
        if (!Progress!.IsKeyOutOfTime()) return;
        Progress.HideKey(Config!.KeyRestore);
        OnKeyDisappear.SafeInvoke();
    }

    /// <summary>The character picks the key up when she comes to it.</summary>
    public void HideKeyBeforeOpenChest()
    {
        if (Progress!.ChestShouldOpen) OnKeyDisappear.SafeInvoke();
    }

    public void OpenChest()
    {
        Progress!.OpenChest(Config!.ChestDelay);
        OnKeyDisappear.SafeInvoke();
        chestOpened.SafeInvoke();
    }

    public void RestoreChest() => Progress!.ShowChest(Config!.LevelsFoundChest, Config.LevelsFoundKey);

    public void RestoreKey() => Progress!.ShowKey(Config!.LevelsFoundKey, firstShow: false);

    public RewardConfig GetGiftConfig() => Config!.Gift;

    public static void AddGift(RewardConfig gift)
    {
        foreach (var item in Enum.GetValues<ItemType>())
            if (gift.GetItemNum(item) is > 0 and var count) App.Models.User.Give(item, count);
    }

    protected override void OnConfigChanged()
    {
        if (IsValid && !EventCanStart()) Stop();
    }

    void Stop()
    {
        if (Progress!.IsEventRunning) Progress.ClearEvent();
    }

    void TakeStep(EventLevelUpConfig config, EventLevelUpProgress progress)
    {
        progress.LimitWaits(config);
        switch (progress.state)
        {
            case LevelUpEventState.Inactive or LevelUpEventState.ChestOpened:
                RestoreChest();
                break;
            case LevelUpEventState.ChestOnMap:
                progress.ShowKey(config.LevelsFoundKey, firstShow: true);
                break;
            case LevelUpEventState.KeyOnMap when progress.IsKeyGained():
                if (!progress.ChestShouldOpen) progress.MarkChestGained();
                break;
            case LevelUpEventState.KeyOnMap:
                HideKey();
                break;
            case LevelUpEventState.KeyExpired:
                RestoreKey();
                break;
        }
    }
}
