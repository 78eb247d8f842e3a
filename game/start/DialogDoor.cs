/// <summary>
/// The one door for dialogs that open by themselves. They wait behind it until the player has nothing else in hand; then the first of them
/// opens, and when that has been closed, the next.
/// </summary>
public sealed class DialogDoor : Component
{
    /// <summary>What belongs to a closed dialog may come a step later, and goes before all that waits here. The player must not see a gap.</summary>
    const int Breath = 3;

    int quietSteps, restSteps;

    static Input Hand => Host.Current.Input;

    static bool IsQuiet =>
        !UIManager.DialogManager.DialogsShown && UIManager.loadingScreen == null && !BoostersPanelView.IsAwaiting && !Hand.IsHeld
        && UIManager.ScreenManager is { TransitionActive: false, CurrentScreen: { Phase: ViewPhase.Shown, IsQuiet: true } };

    protected override void OnUpdate()
    {
        quietSteps = IsQuiet ? quietSteps + 1 : 0;
        restSteps = quietSteps > 0 && Hand.Wheel == default && !Hand.IsPointerBusy ? restSteps + 1 : 0;
        if (quietSteps >= Breath) OpenNext(UIManager.ScreenManager.CurrentScreen, restSteps * Clock.Step);
    }

    /// <summary>First what must be decided, then what the player has been given, then what the map has to say.</summary>
    /// <param name="rest">For so many seconds nothing was open, and the player has done nothing.</param>
    static bool OpenNext(BaseScreen? screen, float rest) =>
        App.Controllers.UpdateGameListener.ShowForceUpdateDialog()
        || App.Controllers.ForceDialogsController.ShowDifferentProgressReceivedDialog()
        || PrivacyDialogs.ShowChangedPolicy()
        || (screen is HomeScreen && App.Controllers.UpdateGameListener.ShowSimpleUpdateDialog())
        || App.Controllers.BatchDialogQueue.ShowNext()
        || (screen is LevelMapScreen map && map.dialogsQueue.ShowDialog(rest));
}
