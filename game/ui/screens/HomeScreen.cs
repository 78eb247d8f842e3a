namespace Core.UI;

/// <summary>The title view, from which the player goes to the map.</summary>
public sealed class HomeScreen : BaseScreen
{
    [Bind] readonly Button playButton = null!;

    /// <summary>Opens a dialog over this screen, if there is one to open.</summary>
    public void ShowDialog(Func<BaseDialog>? func) => func?.Invoke();

    protected override void OnCreated() => AddController(playButton, OnPlayClick);

    static void OnPlayClick() => UIManager.ChangeScreen<LevelMapLoaderScreen>()?.Initialize(new());
}
