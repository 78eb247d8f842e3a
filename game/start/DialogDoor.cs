/// <summary>
/// The one door for dialogs that open by themselves. They wait behind it until the player has nothing else in hand; then the first of them
/// opens, and when that has been closed, the next.
/// </summary>
public sealed class DialogDoor : Component
{
    /// <summary>What belongs to a closed dialog may come a step later, and goes before all that waits here. The player must not see a gap.</summary>
    const int Breath = 3;

    int quietSteps;

    static bool IsQuiet =>
        !UIManager.DialogManager.DialogsShown && UIManager.loadingScreen == null && !BoostersPanelView.IsAwaiting
        && UIManager.ScreenManager is { TransitionActive: false, CurrentScreen: { Phase: ViewPhase.Shown, IsQuiet: true } };

    protected override void OnUpdate()
    {
        quietSteps = IsQuiet ? quietSteps + 1 : 0;
        if (quietSteps >= Breath) OpenNext(UIManager.ScreenManager.CurrentScreen);
    }

    /// <summary>First what must be decided, then what the player has been given, then what the map has to say.</summary>
    static bool OpenNext(BaseScreen? screen) =>
        App.Controllers.UpdateGameListener.ShowForceUpdateDialog()
        || App.Controllers.ForceDialogsController.ShowDifferentProgressReceivedDialog()
        || PrivacyDialogs.ShowChangedPolicy()
        || (screen is HomeScreen && App.Controllers.UpdateGameListener.ShowSimpleUpdateDialog())
        || App.Controllers.BatchDialogQueue.ShowNext()
        || (screen is LevelMapScreen map && map.dialogsQueue.ShowDialog());
}
