/// <summary>The chest and its key on their levels.</summary>
public sealed partial class LevelsMap
{
    const float ChestAppearSeconds = 1.5f, ChestFlightSeconds = 1.5f, KeyAppearSeconds = 1;

    static LevelUpGameEvent LevelUp => App.GameEventsManager.LevelUpEvent;

    /// <summary>What stands on a part of the map already when it is loaded.</summary>
    static void AddLevelUpIdleIcons(LevelMapPart part)
    {
        if (LevelUp is not { IsValid: true, Progress: { } progress }) return;
        if (progress.ChestIsVisibleOnLevel || progress.ChestShouldFly) part.GetLevel(progress.ChestPositionLevel)?.AddLevelUpChest(false);
        if (progress is { state: LevelUpEventState.KeyOnMap, KeyShouldAppear: false }) part.GetLevel(progress.KeyPositionLevel)?.AddLevelUpKey(false);
    }

    void AppearLevelUpChest()
    {
        GetLevel(LevelUp.Progress!.ChestPositionLevel)?.AddLevelUpChest(true);
        Run(Unblock(ExternalQueueBlockers.LevelUpChestAppear, ChestAppearSeconds));
    }

    void AppearLevelUpKey() => Run(ShowKey(LevelUp.Progress!));

    void HideLevelUpChest(int levelNum) => GetLevel(levelNum)?.RemoveLevelUpChest();

    /// <summary>A first key waits until the chest has flown away.</summary>
    IEnumerator<Wait> ShowKey(EventLevelUpProgress progress)
    {
        if (progress.IsFirstKey) yield return Wait.Seconds(ChestFlightSeconds);
        GetLevel(progress.KeyPositionLevel)?.AddLevelUpKey(true);
        yield return Wait.For(Unblock(ExternalQueueBlockers.LevelUpKeyAppear, KeyAppearSeconds));
    }

    /// <summary>Dialogs may open again when the player has seen what came.</summary>
    static IEnumerator<Wait> Unblock(ExternalQueueBlockers blocker, float seconds)
    {
        yield return Wait.Seconds(seconds);
        if (UIManager.ScreenManager.CurrentScreen is LevelMapScreen map) map.dialogsQueue.RemoveExternalBlocker(blocker);
    }
}
