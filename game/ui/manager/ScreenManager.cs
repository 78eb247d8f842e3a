namespace Core.UI.Manager;

/// <summary>Holds the one current screen and leads from it to the next.</summary>
public sealed class ScreenManager : BaseManager
{
    BaseScreen? currentScreen;
    Action<string>? screenChanged;

    /// <summary>Raised with the name of the new screen's class, before it is shown.</summary>
    public event Action<string>? ScreenChanged { add => screenChanged = screenChanged.With(value); remove => screenChanged -= value; }

    /// <summary>Screens that only exist in builds for developers.</summary>
    public HashSet<string> DevModeScreens { get; } = ["MainRedactorScreen", "LevelRedactorScreen"];

    public BaseScreen? CurrentScreen => currentScreen.Exists() ? currentScreen : null;

    public string CurrentScreenName => CurrentScreen?.GetType().Name ?? "";

    /// <summary>The old screen is on its way out.</summary>
    public bool TransitionActive { get; private set; }

    /// <summary>A door closes over the screen and its dialogs. Until it has closed they are still seen, but hear nothing any more.</summary>
    public bool IsCovered
    {
        get;
        internal set
        {
            field = value;
            UIManager.UpdateActive();
        }
    }

    public S CreateScreen<S>() where S : BaseScreen, new() => CreateView<S>();

    public bool IsCurrentScreen<S>() where S : BaseScreen => CurrentScreen?.GetType() == typeof(S);

    public bool IsDevModeScreenOnProduction<S>() => !AppConfig.DEV_BUILD && DevModeScreens.Contains(typeof(S).Name);

    /// <summary>Hides the current screen, then shows a new one. Null while another change is under way.</summary>
    public S? ChangeScreen<S, T>(float hideDuration, float showDuration) where S : BaseScreen, new() where T : TransitionBase, new()
    {
        if (IsDevModeScreenOnProduction<S>() || TransitionActive) return null;
        var next = CreateScreen<S>();
        AttachCanvas(next);
        if (CurrentScreen is not { } current)
        {
            BringIn<T>(next, showDuration);
            return next;
        }
        current.Active = false;
        TransitionActive = true;
        TransitionManager.Hide<T>(current, hideDuration).OnFinish += _ => BringIn<T>(next, showDuration);
        return next;
    }

    /// <summary>Makes a new screen the current one at once. The caller has ended the old one.</summary>
    public S ForceChangeToScreen<S>() where S : BaseScreen, new()
    {
        var screen = CreateScreen<S>();
        AttachCanvas(screen);
        BringIn<InstantTransition>(screen, UIManager.SCREEN_SHOW_DURATION);
        return screen;
    }

    /// <summary>Ends the current screen without a transition.</summary>
    public void EndCurrentScreen()
    {
        if (CurrentScreen is not { } current) return;
        TransitionManager.StopAllTweeners(current);
        current.HideBegin();
        current.HideEnd();
    }

    public void AttachCanvas(BaseScreen screen) => screen.Canvas.Layer = SORTING_LAYER;

    protected override string GetViewFolderPath() => "Prefabs/UI/Screens/";

    void BringIn<T>(BaseScreen next, float duration) where T : TransitionBase, new()
    {
        TransitionActive = false;
        currentScreen = next;
        UIManager.UpdateActive();
        // A listener that fails must not keep the screen from coming.
        screenChanged.SafeInvoke(next.GetType().Name);
        TransitionManager.Show<T>(next, duration);
    }
}
