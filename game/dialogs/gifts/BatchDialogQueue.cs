/// <summary>Holds gifts until the player can look at them: on the home screen or the map, when nothing else is open.</summary>
public sealed class BatchDialogQueue
{
    readonly Queue<(ItemTransaction Gift, Action? OnGiven)> gifts = [];

    public void Initialize()
    {
        UIManager.ScreenManager.ScreenChanged += _ => TryShow();
        UIManager.DialogManager.OnDialogClosed += _ => TryShow();
    }

    /// <param name="onGiven">Called in the moment in which the gift is the player's.</param>
    public void Add(ItemTransaction oneGift, Action? onGiven = null) => gifts.Enqueue((oneGift, onGiven));

    /// <summary>One gift at a time; when its dialog closes, the next one comes.</summary>
    public void TryShow()
    {
        if (UIManager.DialogManager.DialogsShown || UIManager.ScreenManager.CurrentScreen is not { IsBetweenLevels: true }) return;
        if (!gifts.TryDequeue(out var next)) return;
        UIManager.OpenDialog<BatchDialog, AnimateTransition>().Initialize(next.Gift);
        next.OnGiven?.Invoke();
    }
}
