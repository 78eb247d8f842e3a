/// <summary>What the map adds to the game's registry: its events.</summary>
public static class AppMap
{
    extension(App)
    {
        public static GameEventsManager GameEventsManager => Host.One<GameEventsManager>();
        public static GoldenPotManager GoldenPotManager => Host.One<GoldenPotManager>();
        public static LuckyBoxManager LuckyBoxManager => Host.One<LuckyBoxManager>();
        public static CompetitionManager CompetitionManager => Host.One<CompetitionManager>();
    }

    extension(AppControllers controllers)
    {
        public LevelModeController LevelModeController => Host.One<LevelModeController>();
    }
}
