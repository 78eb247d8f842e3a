namespace Redactor;

/// <summary>A question that is answered with a button.</summary>
public abstract class BaseRedactorDialog : BaseDialog
{
    [Bind] readonly Button closeButton = null!, okButton = null!;
    [Bind] readonly Button? cancelButton = null;

    protected override void OnCreated()
    {
        AddController(closeButton, Close);
        if (cancelButton != null) AddController(cancelButton, Close);
        AddController(okButton, () =>
        {
            OnConfirm();
            Close();
        });
    }

    protected virtual void OnConfirm() { }

    protected override void OnBackButton() => Close();
}
