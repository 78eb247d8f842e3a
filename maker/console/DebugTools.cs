/// <summary>
/// The debug console as the game's code sees it: what it should offer is registered here. Only builds with cheats have it.
/// </summary>
public static class DebugTools
{
    sealed class Console
    {
        public readonly DebugUI? UI = AppConfig.CHEATS_ENABLED ? new() : null;
        public readonly DebugModel? Model = AppConfig.CHEATS_ENABLED ? new() : null;
        public bool AutoShow;
        public string HotKey = "";
    }

    static Console One => Host.One<Console>();

    /// <summary>Opens the console as soon as it is ready.</summary>
    public static bool AutoShow { get => One.AutoShow; set => One.AutoShow = value; }

    /// <summary>The key that opens and closes the console.</summary>
    public static string HotKey { get => One.HotKey; set => One.HotKey = value; }

    /// <summary>Null in builds without cheats.</summary>
    public static DebugUI DebugUI => One.UI!;

    /// <summary>Null in builds without cheats.</summary>
    public static DebugModel Model => One.Model!;

    public static void Initialize(bool autoShow, string hotKey)
    {
        (AutoShow, HotKey) = (autoShow, hotKey);
        DebugUI.Initialize();
    }

    public static void AddAction(string title, Action action, int tabNum) => Model.AddAction(title, action, tabNum);

    /// <summary>A button that goes through the states in turn.</summary>
    public static void AddSwitchAction<T>(Func<T, string> titleMethod, Action<T> action, int tabNum, int index, params T[] states) =>
        Model.AddSwitchAction(titleMethod, action, tabNum, index, states);

    public static void AddSeparator(int tabNum) => Model.AddSeparator(tabNum);

    /// <summary>Works whether the console is open or not.</summary>
    public static void AddKeyAction(string key, Action action) => Model.AddKeyAction(key, action);
}
