/// <content>What helps to watch the game closely, and to see how it bears errors.</content>
public sealed partial class DebugConfig
{
    /// <summary>How many times slower the game runs in slow motion.</summary>
    const int SlowMotion = 5;

    static void StartLoadTips() => App.Controllers.Tips.Initialize();

    static void SwitchToSlowMotionMode() => Host.Current.Clock.Slowness = SlowMotion;

    static void SwitchNormalSpeedMode() => Host.Current.Clock.Slowness = 1;

    /// <summary>The key that shows the dialog in which players wait takes it away again.</summary>
    static void ToggleBlocker()
    {
        if (UIManager.DialogManager.Dialogs.OfType<GameBlockerDialog>().FirstOrDefault() is { } open) open.Close();
        else UIManager.OpenDialog<GameBlockerDialog>();
    }

    static void ToggleFPSCounter(bool state)
    {
        if (state) UIManager.ShowPermanentView<DebugStatisticsPermanentView, InstantTransition>(UIManager.DIALOG_SHOW_DURATION);
        else UIManager.HidePermanentView<DebugStatisticsPermanentView, InstantTransition>(UIManager.DIALOG_SHOW_DURATION);
    }

    static void ThrowExceptionOnce()
    {
        DebugTools.DebugUI.Hide();
        ThrowException();
    }

    void ToggleExceptionLoop(bool state)
    {
        throwExceptionLoop = state;
        DebugTools.DebugUI.Hide();
    }

    static void ThrowException() => throw new NotImplementedException("Test exception");
}
