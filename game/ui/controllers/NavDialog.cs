namespace Core.UI;

/// <summary>Opens a dialog on each click of a button.</summary>
[Spare]
public sealed class NavDialog<D>(Button button) : BaseViewController where D : BaseDialog, new()
{
    protected override void OnSubscribe() => button.Clicked += OnClick;

    protected override void OnUnsubscribe() => button.Clicked -= OnClick;

    void OnClick() => UIManager.OpenDialog<D>(UIManager.DIALOG_SHOW_DURATION);
}
