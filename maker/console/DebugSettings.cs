/// <summary>How the console was left. Nothing is kept in memory: the stored settings can be cleared while it is open.</summary>
public static class DebugSettings
{
    const string Prefix = "DebugTools_";

    public static int LastOpenTab
    {
        get => Host.One<Settings>().GetInt(Prefix + nameof(LastOpenTab));
        set => Host.One<Settings>().Set(Prefix + nameof(LastOpenTab), value);
    }

    public static bool ConsoleShowLogs { get => Get(nameof(ConsoleShowLogs)); set => Set(nameof(ConsoleShowLogs), value); }
    public static bool ConsoleShowWarnings { get => Get(nameof(ConsoleShowWarnings)); set => Set(nameof(ConsoleShowWarnings), value); }
    public static bool ConsoleShowErrors { get => Get(nameof(ConsoleShowErrors)); set => Set(nameof(ConsoleShowErrors), value); }
    public static bool ConsoleCollapseLogs { get => Get(nameof(ConsoleCollapseLogs), false); set => Set(nameof(ConsoleCollapseLogs), value); }
    public static bool ConsoleSearch { get => Get(nameof(ConsoleSearch)); set => Set(nameof(ConsoleSearch), value); }

    static bool Get(string name, bool otherwise = true) => Host.One<Settings>().GetInt(Prefix + name, otherwise ? 1 : 0) == 1;

    static void Set(string name, bool value) => Host.One<Settings>().Set(Prefix + name, value ? 1 : 0);
}
