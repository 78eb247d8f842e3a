/// <summary>
/// The registry of what the whole game shares; every running game has its own. Each part is made when it is first asked for.
/// The folders that build on this one add their own parts, each in a file App*.cs.
/// </summary>
public static class App
{
    /// <summary>The level being played, or null.</summary>
    public static Location? Location => Location.Current;

    public static AppControllers Controllers => Host.One<AppControllers>();
    public static AppData Models => Host.One<AppData>();
    public static LocalSaveData SaveData => Models.SaveData;
    public static MediaController Media => MediaController.Current;
    public static AppView View => Host.One<AppView>();
}
