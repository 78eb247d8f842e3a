namespace Core.UI;

/// <summary>Hears the clicks of a button.</summary>
public sealed class AutoListener(Button button, Action handler) : BaseViewController
{
    protected override void OnSubscribe() => button.Clicked += handler;

    protected override void OnUnsubscribe() => button.Clicked -= handler;
}
