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
        var hub = (DBHubData)level.Hub!;
        edited = (EditorLevelData)level;
        edited.SaveEvent += OnSaved;
        previousButton.ShowButtonActive(!hub.IsFirst(level));
        nextButton.ShowButtonActive(!hub.IsLast(level));
        AddController(homeButton, static () => Controllers.Levels.LeaveForList());
        AddController(playButton, () => Controllers.Levels.Play(level));
        AddController(previousButton, () => EditBeside(isNext: false));
        AddController(nextButton, () => EditBeside(isNext: true));
        AddController(saveButton,
            () => edited.Save(App.Redactor.Models.ActiveLevel, requiresPassword: true, () => Controllers.Restrictions.Check(level.ConfigData)));
        AddController(testColorsButton, () => Run(TestColors(edited.ForPlayers())));
        AddController(tasksButton, static () => UIManager.OpenDialog<GoalsRedactorDialog>().Initialize(App.Redactor.Models.ActiveLevel));
        AddController(scoreButton, static () => UIManager.OpenDialog<ScoreRedactorDialog>().Initialize(App.Redactor.Models.ActiveLevel.Score));

        void EditBeside(bool isNext) => Controllers.Levels.Leave(() => hub.GoBeside(level, isNext, Controllers.Levels.Edit));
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

    /// <summary>The result stands in the log, which is opened where there is a console.</summary>
    static IEnumerator<Wait> TestColors(ILevelData level)
    {
        yield return Wait.For(new TestColorRandomCommand(level).Execute());
        if (!AppConfig.CHEATS_ENABLED) yield break;
        DebugTools.DebugUI.Show();
        DebugTools.DebugUI.ShowConsole();
    }
}
