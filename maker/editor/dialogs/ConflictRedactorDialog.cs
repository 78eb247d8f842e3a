namespace Redactor;

/// <summary>Two makers have worked on one level. The later to save decides, and can keep both.</summary>
public sealed class ConflictRedactorDialog : BaseDialog
{
    [Bind] readonly Label infoText = null!;
    [Bind] readonly Button replaceButton = null!, cloneButton = null!, cancelButton = null!;

    /// <param name="replace">Writes over what the other one has stored.</param>
    public void Initialize(EditorLevelData level, Action replace)
    {
        infoText.Text = $"Somebody else has changed {level.Name} while you worked on it.";
        AddController(replaceButton, () => CloseAnd(replace));
        AddController(cloneButton, () => CloseAnd(() => App.Redactor.Controllers.Levels.Clone(level)));
        AddController(cancelButton, Close);
    }

    protected override void OnBackButton() => Close();
}
