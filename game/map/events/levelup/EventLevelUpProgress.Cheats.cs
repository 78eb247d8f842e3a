/// <content>Ways past the waiting, for the makers of the game.</content>
public sealed partial class EventLevelUpProgress
{
    public void CheatMoveChest() => Change(() => chestOnMapProgress.ChestPositionLevel++);

    /// <summary>The chest counts as reached, so the next win brings its key.</summary>
    public void CheatShowKey() => Change(() => chestOnMapProgress.ChestPositionLevel = NextLevel);

    public void CheatExpireKey(int secondsDelay) => Change(() => keyOnMapProgress.KeyCloseTime = Soon(secondsDelay));

    public void CheatRestoreKey(int secondsDelay) => Change(() => keyExpiredProgress.KeyRestoreTime = Soon(secondsDelay));

    public void CheatRestoreChest(int secondsDelay) => Change(() => chestOpenedProgress.ChestRestoreTime = Soon(secondsDelay));

    /// <summary>The step and all that is noted about it.</summary>
    public string GetInfo() => $"State={state}\nData: {(GetStateProgress() is { } data ? Json.Write(data) : "")}";

    object? GetStateProgress() => state switch
    {
        LevelUpEventState.ChestOnMap => chestOnMapProgress,
        LevelUpEventState.KeyOnMap => keyOnMapProgress,
        LevelUpEventState.KeyExpired => keyExpiredProgress,
        LevelUpEventState.ChestOpened => chestOpenedProgress,
        _ => null,
    };

    static string Soon(int seconds) => ParseDateHelper.TimeToString(TimeUtils.Now.AddSeconds(seconds));
}
