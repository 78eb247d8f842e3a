namespace Core.UI;

/// <summary>Shows the particles of the screen that is open, and holds them still while there is a dialog over it.</summary>
public sealed class GameParticlesController : Component
{
    public required IReadOnlyList<SceneParticles> sceneParticles { get; init; }

    /// <summary>On a screen without particles of its own those of the last one go on.</summary>
    public void OnScreenChanged(string screenName)
    {
        // The dialogs of the screen before were ended with it, and nobody told.
        if (!UIManager.DialogManager.DialogsShown) SetPaused(false);
        if (sceneParticles.FirstOrDefault(scene => scene.SceneName == screenName) is not { } current) return;
        foreach (var scene in sceneParticles) scene.SetActive(scene == current);
        current.UpdateSorting();
    }

    public void DialogManagerOnDialogChanged(string dialogName) => SetPaused(true);

    public void DialogManagerOnOnDialogClosed(string dialogName)
    {
        if (!UIManager.DialogManager.DialogsShown) SetPaused(false);
    }

    protected override void OnStart()
    {
        UIManager.ScreenManager.ScreenChanged += OnScreenChanged;
        UIManager.DialogManager.OnDialogClosed += DialogManagerOnOnDialogClosed;
        UIManager.DialogManager.DialogChanged += DialogManagerOnDialogChanged;
    }

    void SetPaused(bool paused)
    {
        foreach (var scene in sceneParticles) scene.SetPaused(paused);
    }
}
