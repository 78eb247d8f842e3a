namespace Redactor;

public class InfoRedactorDialog : BaseRedactorDialog
{
    [Bind] readonly Label infoText = null!;

    /// <summary>Tells what went wrong, if anything did. What has kept many levels from being saved is told once.</summary>
    public static void ShowProblem(string? problem)
    {
        if (problem == null) return;
        var open = UIManager.DialogManager.Dialogs.OfType<InfoRedactorDialog>().Where(static dialog => !dialog.IsClosing);
        if (open.All(dialog => dialog.infoText.Text != problem)) UIManager.OpenDialog<InfoRedactorDialog>().Initialize(problem);
    }

    public void Initialize(string information) => infoText.Text = information;
}
