namespace Redactor;

/// <summary>The ways out of the level that is being edited, and to what the field can't show.</summary>
public sealed class NavigationPanel : BaseViewItem
{
    const float SavedSeconds = 1.2f;

    [Bind] readonly Button homeButton = null!, playButton = null!, previousButton = null!, nextButton = null!;
    [Bind] readonly Button saveButton = null!, tasksButton = null!, scoreButton = null!, testColorsButton = null!;

    [Bind] readonly Label saveText = null!;

    EditorLevelData? edited;

    static RedactorControllers Controllers => App.Redactor.Controllers;

    public void Initialize(ILevelData level)
    {
        var hub = level.Hub!;
        edited = (EditorLevelData)level;
        edited.SaveEvent += OnSaved;
        previousButton.IsInteractable = !hub.IsFirst(level);
        nextButton.IsInteractable = !hub.IsLast(level);
        AddController(homeButton, static () => UIManager.ChangeScreen<MainRedactorScreen>());
        AddController(playButton, () => Controllers.Levels.Play(level));
        AddController(previousButton, () => Edit(hub.GetPreviosLevel(level)));
        AddController(nextButton, () => Edit(hub.GetNextLevel(level)));
        AddController(saveButton, () => level.Save(App.Redactor.Models.ActiveLevel, requiresPassword: true));
        AddController(testColorsButton, () => Run(new TestColorRandomCommand(level).Execute()));
        AddController(tasksButton, static () => UIManager.OpenDialog<GoalsRedactorDialog>().Initialize(App.Redactor.Models.ActiveLevel));
        AddController(scoreButton, static () => UIManager.OpenDialog<ScoreRedactorDialog>().Initialize(App.Redactor.Models.ActiveLevel.Score));
    }

    protected override void OnDestroyed()
    {
        if (edited != null) edited.SaveEvent -= OnSaved;
    }

    void OnSaved() => Run(ShowSaved());

    IEnumerator<Wait> ShowSaved()
    {
        saveText.Text = "Saved";
        yield return Wait.RealSeconds(SavedSeconds);
        saveText.Text = "Save";
    }

    static void Edit(ILevelData? level)
    {
        if (level != null) Controllers.Levels.Edit(level);
    }
}
