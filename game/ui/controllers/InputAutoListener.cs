namespace Core.UI;

/// <summary>Hears the text when the player has finished typing.</summary>
[Spare]
public sealed class InputAutoListener(TextEntry input, Action<string> handler) : BaseViewController
{
    protected override void OnSubscribe() => input.Ended += handler;

    protected override void OnUnsubscribe() => input.Ended -= handler;
}
