/// <summary>Holds gifts until the player can look at them.</summary>
public sealed class BatchDialogQueue
{
    readonly Queue<(ItemTransaction Gift, Action? OnGiven)> gifts = [];

    /// <param name="onGiven">Called in the moment in which the gift is the player's.</param>
    public void Add(ItemTransaction oneGift, Action? onGiven = null) => gifts.Enqueue((oneGift, onGiven));

    /// <summary>Hands over the gift that has waited longest, if there is one.</summary>
    public bool ShowNext()
    {
        if (!gifts.TryDequeue(out var next)) return false;
        UIManager.OpenDialog<BatchDialog, AnimateTransition>().Initialize(next.Gift);
        next.OnGiven?.Invoke();
        return true;
    }
}
