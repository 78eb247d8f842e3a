/// <summary>The registry of what the whole game shares; every running game has its own.</summary>
public static class App
{
    static AppState State => Host.One<AppState>();

    /// <summary>The level being played, or null.</summary>
    public static Location? Location => Location.Current;

    public static AppControllers Controllers => State.Controllers;
    public static AppData Models => State.Models;
    public static LocalSaveData SaveData => Models.SaveData;
    public static MediaController Media => MediaController.Current;
    public static AppView View => State.View;
    public static GameEventsManager GameEventsManager => State.GameEventsManager;
    public static GoldenPotManager GoldenPotManager => State.GoldenPotManager;
    public static LuckyBoxManager LuckyBoxManager => State.LuckyBoxManager;
    public static CompetitionManager CompetitionManager => State.CompetitionManager;

    /// <summary>Each part is made when it is first asked for, so a board that plays alone costs nothing else.</summary>
    sealed class AppState
    {
        public AppControllers Controllers => field ??= new();
        public AppData Models => field ??= new();
        public AppView View => field ??= new();
        public GameEventsManager GameEventsManager => field ??= new();
        public GoldenPotManager GoldenPotManager => field ??= new();
        public LuckyBoxManager LuckyBoxManager => field ??= new();
        public CompetitionManager CompetitionManager => field ??= new();
    }
}
