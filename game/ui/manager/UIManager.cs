namespace Core.UI.Manager;

/// <summary>The way by which all code changes screens, opens and closes dialogs and shows overlays.</summary>
public static partial class UIManager
{
    public const float SCREEN_SHOW_DURATION = .05f;
    public const float DIALOG_SHOW_DURATION = .2f;

    sealed class Managers
    {
        public readonly ScreenManager Screens = new();
        public readonly DialogManager Dialogs = new();
        public readonly PermanentViewManager Overlays = new();
        public BaseScreen? LoadingScreen;
    }

    static Managers All => Host.One<Managers>();

    public static ScreenManager ScreenManager => All.Screens;
    public static DialogManager DialogManager => All.Dialogs;
    public static PermanentViewManager PermanentViewManager => All.Overlays;

    /// <summary>The loader that was opened last.</summary>
    public static BaseScreen? loadingScreen => All.LoadingScreen.Exists() ? All.LoadingScreen : null;

    /// <summary>
    /// Ends all open dialogs and changes to a new screen. A loader only begins to show here, and leads on by itself: what it closes over stays in
    /// its place until it is covered. Null while another change is under way.
    /// </summary>
    public static S? ChangeScreen<S>(float duration = SCREEN_SHOW_DURATION) where S : BaseScreen, new()
    {
        if (ScreenManager.TransitionActive) return null;
        if (!IsLoaderScreen<S>())
        {
            ScreenManager.IsCovered = false;
            DialogManager.CloseAll();
            return ScreenManager.ChangeScreen<S, InstantTransition>(duration, duration);
        }
        ScreenManager.IsCovered = true;
        loadingScreen?.Object.Destroy();
        var loader = ScreenManager.CreateScreen<S>();
        All.LoadingScreen = loader;
        loader.ShowBegin();
        return loader;
    }

    public static S ForceChangeToScreen<S>() where S : BaseScreen, new() => ScreenManager.ForceChangeToScreen<S>();

    public static bool IsLoaderScreen<S>() where S : BaseScreen =>
        typeof(S).BaseType is { IsGenericType: true } direct && direct.GetGenericTypeDefinition() == typeof(DataContextLoaderScreen<,>);

    public static BaseView? GetCurrentTopView() => (BaseView?)DialogManager.TopDialog ?? ScreenManager.CurrentScreen;

    /// <summary>Ends all that a loader has closed over.</summary>
    internal static void EndCovered()
    {
        DialogManager.EndAll();
        ScreenManager.EndCurrentScreen();
        ScreenManager.IsCovered = false;
    }

    /// <summary>Sets the top dialog and who is active, after every change: the top dialog alone, or else the screen.</summary>
    internal static void UpdateActive()
    {
        DialogManager.UpdateTop();
        if (ScreenManager.CurrentScreen is { } screen)
            screen.Active = DialogManager.TopDialog == null && ScreenManager is { TransitionActive: false, IsCovered: false };
    }
}
