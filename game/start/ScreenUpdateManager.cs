/// <summary>Knows the screens by the names of their templates, and begins the current one anew.</summary>
public static class ScreenUpdateManager
{
    [Spare] public const string SCREEN_HOME = "HomeScreen";
    public const string SCREEN_LEVELMAP = "LevelMapScreen";
    public const string SCREEN_LOAD_LEVELMAP = "LevelMapLoaderScreen";
    public const string SCREEN_LOCATION = "LocationScreen";
    [Spare] public const string SCREEN_REDACTOR = "LevelRedactorScreen";

    /// <summary>The template has the name of the class.</summary>
    [Spare] public static string GetScreenName(BaseScreen screen) => screen.GetType().Name;

    [Spare] public static bool IsCurrentScreen(string sName) => UIManager.ScreenManager.CurrentScreenName == sName;

    public static void RestartCurrentScreen()
    {
        switch (UIManager.ScreenManager.CurrentScreenName)
        {
            case "":
                break;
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
