namespace Redactor;

public class ConfirmRedactorDialog : BaseRedactorDialog
{
    [Bind] readonly Label infoText = null!;

    public event Action? ConfirmEvent;

    public void Initialize(string information) => infoText.Text = information;

    protected override void OnConfirm() => ConfirmEvent.SafeInvoke();
}
