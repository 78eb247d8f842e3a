using Orvane;

/// <summary>Lets the player choose between the progress here and another one on the server, as soon as nothing else is open on the title view or the map.</summary>
public sealed class ForceDialogsController
{
    static OrvaneMain Cloud => OrvaneMain.Instance;

    public bool IsDifferentProgressReceived { get; private set; }

    public void Initialize()
    {
        UIManager.ScreenManager.ScreenChanged += OnScreenChanged;
        UIManager.DialogManager.OnDialogClosed += OnScreenChanged;
        Cloud.EventChooseProgress += OnDifferentProgressReceived;
    }

    /// <summary>The player has chosen. Until then he is asked again.</summary>
    public void OnProgressChosen() => IsDifferentProgressReceived = false;

    void OnDifferentProgressReceived()
    {
        IsDifferentProgressReceived = true;
        OnScreenChanged("");
    }

    void OnScreenChanged(string name)
    {
        if (UIManager.DialogManager.DialogsShown || UIManager.ScreenManager.CurrentScreenName is not (nameof(HomeScreen) or nameof(LevelMapScreen))) return;
        if (IsDifferentProgressReceived && Cloud.cachedServerProgress is { } progress) UIManager.OpenDialog<LoadProgressDialog, AnimateTransition>().Initialize(progress);
    }
}
