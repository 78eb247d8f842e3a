namespace Core.UI;

/// <summary>Changes to a screen on each click of a button.</summary>
public sealed class NavScreen<S>(Button button) : BaseViewController where S : BaseScreen, new()
{
    protected override void OnSubscribe() => button.Clicked += OnClick;

    protected override void OnUnsubscribe() => button.Clicked -= OnClick;

    void OnClick() => UIManager.ChangeScreen<S>(UIManager.SCREEN_SHOW_DURATION);
}
