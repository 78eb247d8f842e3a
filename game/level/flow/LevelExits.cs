/// <summary>The ways out of a level that has ended.</summary>
static class LevelExits
{
    /// <summary>A level that was not begun from the map leads back to where it was begun.</summary>
    public static void GoToMap(LevelMapScreenData data)
    {
        if (App.Location?.Model.LocationData.Leave is { } leave) leave();
        else UIManager.ChangeScreen<LevelMapLoaderScreen>()?.Initialize(data);
    }

    /// <summary>Offers a level to play. Who declines goes to the map.</summary>
    public static void Offer(LocationData level, Action toMap)
    {
        var dialog = UIManager.OpenDialog<PreLevelDialog, AnimateTransition>();
        dialog.Initialize(level);
        dialog.Declined = toMap;
    }
}
