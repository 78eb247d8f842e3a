namespace Redactor;

public class InfoRedactorDialog : BaseRedactorDialog
{
    [Bind] readonly Label infoText = null!;

    /// <summary>Tells what went wrong, if anything did.</summary>
    public static void ShowProblem(string? problem)
    {
        if (problem != null) UIManager.OpenDialog<InfoRedactorDialog>().Initialize(problem);
    }

    public void Initialize(string information) => infoText.Text = information;
}
