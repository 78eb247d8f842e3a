using Orvane;

/// <summary>Lets the player choose between the progress here and another one on the server, as soon as nothing else is open on the title view or the map.</summary>
public sealed class ForceDialogsController
{
    static OrvaneMain Cloud => OrvaneMain.Instance;

    public void Initialize()
    {
        UIManager.ScreenManager.ScreenChanged += _ => TryShow();
        UIManager.DialogManager.OnDialogClosed += _ => TryShow();
        Cloud.EventChooseProgress += TryShow;
    }

    /// <summary>Until he has chosen, he is asked again.</summary>
    static void TryShow()
    {
        if (UIManager.DialogManager.DialogsShown || UIManager.ScreenManager.CurrentScreen is not { IsBetweenLevels: true }) return;
        if (Cloud.cachedServerProgress is { } progress) UIManager.OpenDialog<LoadProgressDialog, AnimateTransition>().Initialize(progress);
    }
}
