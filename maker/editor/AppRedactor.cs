namespace Redactor;

/// <summary>Adds the editor to the game's registry, which knows nothing of it.</summary>
public static class AppRedactor
{
    extension(App)
    {
        public static LevelRedactor Redactor => Host.One<LevelRedactor>();
    }
}
