/// <summary>Knows the screens by the names of their templates, and begins the current one anew.</summary>
public static class ScreenUpdateManager
{
    [Spare] public const string SCREEN_HOME = "HomeScreen";
    public const string SCREEN_LEVELMAP = "LevelMapScreen";
    public const string SCREEN_LOAD_LEVELMAP = "LevelMapLoaderScreen";
    public const string SCREEN_LOCATION = "LocationScreen";
    [Spare] public const string SCREEN_REDACTOR = "LevelRedactorScreen";

    const string CopyMark = "(Clone)";

    /// <summary>The name of the template that the screen was made from.</summary>
    public static string GetScreenName(BaseScreen screen) =>
        screen.Object.Name.IndexOf(CopyMark, StringComparison.Ordinal) is >= 0 and var end ? screen.Object.Name[..end] : "";

    [Spare] public static bool IsCurrentScreen(string sName) => UIManager.ScreenManager.CurrentScreen is { } screen && GetScreenName(screen) == sName;

    public static void RestartCurrentScreen()
    {
        if (UIManager.ScreenManager.CurrentScreen is not { } screen) return;
        switch (GetScreenName(screen))
        {
            case SCREEN_LEVELMAP or SCREEN_LOAD_LEVELMAP:
                UIManager.ChangeScreen<LevelMapLoaderScreen>()?.Initialize(new());
                break;
            case SCREEN_LOCATION:
                if (App.Location?.Model?.LocationData is not { } level) break;
                App.Controllers.Locations.Play(level);
                break;
            default:
                UIManager.ChangeScreen<HomeLoaderScreen>();
                break;
        }
    }
}
