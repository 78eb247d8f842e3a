namespace Redactor;

/// <summary>Asks for the access code before anything changes the levels that players get.</summary>
public sealed class ConfirmRedactorPasswordDialog : ConfirmRedactorDialog
{
    const string Wrong = "Incorrect password!";

    Action<string>? confirmed;

    [Bind] readonly TextEntry inputField = null!;

    /// <summary>Without a code in the settings nobody gets through.</summary>
    static string Code => BuildConfig.Instance["editor", "code"];

    /// <summary>Hands on the code that was typed; where none is needed it goes on at once with an empty one.</summary>
    /// <param name="question">What the code is asked for.</param>
    public static void Ask(bool isNeeded, Action<string> action, string question = "This changes what players get.")
    {
        if (!isNeeded)
        {
            action("");
            return;
        }
        var dialog = UIManager.OpenDialog<ConfirmRedactorPasswordDialog>();
        dialog.Initialize(question);
        dialog.confirmed = action;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        inputField.IsSecret = true;
    }

    protected override void OnConfirm()
    {
        if (Code != "" && inputField.Text == Code) confirmed?.Invoke(Code);
        else InfoRedactorDialog.ShowProblem(Wrong);
    }
}
