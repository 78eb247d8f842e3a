/// <summary>Brings back the chest and the key when their time has come, and has the player told at once.</summary>
public sealed class LevelMapEventsTimer : Component
{
    static LevelUpGameEvent LevelUp => App.GameEventsManager.LevelUpEvent;

    protected override void OnUpdate()
    {
        if (UIManager.ScreenManager.CurrentScreen is not LevelMapScreen map || LevelUp is not { IsValid: true, Progress: { } progress }) return;
        if (progress.IsChestReadyToRestore()) LevelUp.RestoreChest();
        else if (progress.IsKeyReadyToRestore()) LevelUp.RestoreKey();
        var hasNews = progress.ChestShouldAppear || progress.NeedAnnounceKeyExpire
            || (progress.KeyShouldAppear && LevelUp.KeyCouldBePlaced()) || progress.ChestShouldOpen;
        if (hasNews) map.AddUrgentDialogToQueue(UrgentDialogType.LevelUp);
    }
}
