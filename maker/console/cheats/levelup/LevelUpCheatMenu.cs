/// <summary>
/// Moves the event of chest and key on without playing. Until the event has both its progress and its configuration, only the information works.
/// </summary>
public sealed class LevelUpCheatMenu(EventLevelUpProgress? progress, EventLevelUpConfig? config)
{
    /// <summary>Seconds until what is delayed, or runs out, does so.</summary>
    const int Delay = 10;

    public LevelUpEventState State => progress?.state ?? LevelUpEventState.Inactive;

    public void ShowChest() => progress!.ShowChest(config!.LevelsFoundChest, config.LevelsFoundKey);

    public void MoveChest() => progress!.CheatMoveChest();

    public void ShowKey() => progress!.CheatShowKey();

    public void ExpireKey() => progress!.CheatExpireKey(Delay);

    public void OpenChest() => progress!.MarkChestGained();

    public void RestoreKey() => progress!.CheatRestoreKey(0);

    public void RestoreKeyDelayed() => progress!.CheatRestoreKey(Delay);

    public void RestoreChest() => progress!.CheatRestoreChest(0);

    public void RestoreChestDelayed() => progress!.CheatRestoreChest(Delay);

    public string GetInfoText() => progress?.GetInfo() ?? "";
}
