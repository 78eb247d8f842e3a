/// <summary>The registry of what the whole game shares; every running game has its own.</summary>
public static class App
{
    static AppState State => Host.One<AppState>();

    /// <summary>The level being played, or null.</summary>
    public static Location? Location
    {
        get => State.Location;
        set => State.Location = value;
    }

    sealed class AppState
    {
        public Location? Location;
    }
}
