/// <summary>The ways out of a level that has ended.</summary>
static class LevelExits
{
    public static void GoToMap(LevelMapScreenData data) => UIManager.ChangeScreen<LevelMapLoaderScreen>()?.Initialize(data);

    /// <summary>Offers a level to play. Who declines goes to the map.</summary>
    public static void Offer(LocationData level, Action toMap)
    {
        var dialog = UIManager.OpenDialog<PreLevelDialog, AnimateTransition>();
        dialog.Initialize(level);
        dialog.onCloseAction = toMap;
    }
}
