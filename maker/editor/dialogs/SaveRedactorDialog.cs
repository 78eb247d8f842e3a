namespace Redactor;

/// <summary>Asks what becomes of changes that nobody has saved, before the level is left.</summary>
public sealed class SaveRedactorDialog : BaseDialog
{
    [Bind] readonly Button saveButton = null!, dontSaveButton = null!, cancelButton = null!;

    /// <param name="goOn">Where the maker was going. It happens when nothing can be lost any more.</param>
    public void Initialize(EditorLevelData level, Action goOn)
    {
        AddController(cancelButton, Close);
        AddController(saveButton, () =>
        {
            Close();
            level.Save(level.ConfigData, requiresPassword: true, goOn);
        });
        AddController(dontSaveButton, () =>
        {
            Close();
            level.Revert();
            goOn();
        });
    }

    protected override void OnBackButton() => Close();
}
