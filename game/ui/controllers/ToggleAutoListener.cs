namespace Core.UI;

/// <summary>Hears the changes of a toggle.</summary>
public sealed class ToggleAutoListener(Toggle toggle, Action<bool> handler) : BaseViewController
{
    protected override void OnSubscribe() => toggle.Changed += handler;

    protected override void OnUnsubscribe() => toggle.Changed -= handler;
}
