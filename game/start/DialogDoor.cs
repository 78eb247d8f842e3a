/// <summary>
/// The one door for dialogs that open by themselves. They wait behind it until the player has nothing else in hand; then the first of them
/// opens, and when that has been closed, the next.
/// </summary>
public sealed class DialogDoor : Component
{
    /// <summary>What belongs to a closed dialog follows within a few steps, and comes before all that waits here.</summary>
    const float Breath = .1f;

    float quietFor;

    static bool IsQuiet =>
        !UIManager.DialogManager.DialogsShown && UIManager.loadingScreen == null
        && UIManager.ScreenManager is { TransitionActive: false, CurrentScreen: { Phase: ViewPhase.Shown, IsQuiet: true } };

    protected override void OnUpdate()
    {
        quietFor = IsQuiet ? quietFor + Clock.Step : 0;
        if (quietFor >= Breath) OpenNext(UIManager.ScreenManager.CurrentScreen);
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
