namespace Core.UI;

/// <summary>The ground behind a dialog: a click there closes the dialog.</summary>
public class DialogOverlay : Touchable
{
    protected BaseDialog? dialog { get; private set; }

    protected override void OnCreated() => dialog = Object.FindAbove<BaseDialog>();

    protected override void OnClicked()
    {
        base.OnClicked();
        OnPointerClick();
    }

    protected virtual void OnPointerClick() => dialog?.Close();
}
