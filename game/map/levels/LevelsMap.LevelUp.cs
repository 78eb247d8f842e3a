/// <content>The chest and its key on their levels.</content>
public sealed partial class LevelsMap
{
    const float ChestAppearSeconds = 1.5f, ChestFlightSeconds = 1.5f, KeyAppearSeconds = 1, RevealSeconds = .7f;

    /// <summary>How far above the middle something is still seen well, as a share of the view.</summary>
    const float WellSeen = .25f;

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
        if (GetLevel(LevelUp.Progress!.ChestPositionLevel) is { } level)
        {
            level.AddLevelUpChest(true);
            Reveal(level);
        }
        Run(Block(ExternalQueueBlockers.LevelUpChestAppear, ChestAppearSeconds));
    }

    /// <summary>A first key waits until the chest has flown away.</summary>
    void AppearLevelUpKey()
    {
        var wait = LevelUp.Progress!.IsFirstKey ? ChestFlightSeconds : 0;
        Run(ShowKey(LevelUp.Progress, wait));
        Run(Block(ExternalQueueBlockers.LevelUpKeyAppear, wait + KeyAppearSeconds));
    }

    void HideLevelUpChest(int levelNum) => GetLevel(levelNum)?.RemoveLevelUpChest();

    /// <summary>Who reached the key before hearing of it opens the chest where it stands.</summary>
    void DropLevelUpChest() => GetLevel(LevelUp.Progress!.ChestPositionLevel)?.DropLevelUpChest();

    IEnumerator<Wait> ShowKey(EventLevelUpProgress progress, float wait)
    {
        yield return Wait.Seconds(wait);
        if (GetLevel(progress.KeyPositionLevel) is not { } level) yield break;
        level.AddLevelUpKey(true);
        Reveal(level);
    }

    /// <summary>Scrolls up to a level that can't be seen well.</summary>
    void Reveal(MapLevel level)
    {
        var over = level.Object.WorldPosition.Y - Object.Host.Screen.Size.Y * WellSeen;
        if (over <= 0) return;
        var goal = scrollRect.NormalizedPosition + over / (Container.Lay().Size.Y - scrollRect.Object.Lay().Size.Y);
        Object.Host.Tweens.Number(scrollRect.NormalizedPosition, Math.Min(goal, 1), RevealSeconds, value => scrollRect.NormalizedPosition = value,
            scrollRect).Eased(Ease.InOutSine);
    }

    /// <summary>Dialogs may open again when the player has seen what came.</summary>
    static IEnumerator<Wait> Block(ExternalQueueBlockers blocker, float seconds)
    {
        if (UIManager.ScreenManager.CurrentScreen is not LevelMapScreen { dialogsQueue: var queue }) yield break;
        queue.AddExternalBlocker(blocker);
        yield return Wait.Seconds(seconds);
        queue.RemoveExternalBlocker(blocker);
    }
}
