namespace Redactor;

/// <summary>Asks for the access code before anything changes the levels that players get.</summary>
public sealed class ConfirmRedactorPasswordDialog : BaseRedactorDialog
{
    const string Wrong = "Incorrect password!";

    Action? confirmed;

    [Bind] readonly TextEntry inputField = null!;

    /// <summary>Without a code in the settings nobody gets through.</summary>
    static string Code => BuildConfig.Instance["editor", "code"];

    /// <summary>Does it at once where no code is needed.</summary>
    public static void Ask(bool isNeeded, Action action)
    {
        if (isNeeded) UIManager.OpenDialog<ConfirmRedactorPasswordDialog>().confirmed = action;
        else action();
    }

    protected override void OnConfirm()
    {
        if (Code != "" && inputField.Text == Code) confirmed?.Invoke();
        else InfoRedactorDialog.ShowProblem(Wrong);
    }
}
