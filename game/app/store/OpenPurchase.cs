/// <summary>
/// Something that the player has asked the platform for, and waits for. It has one outcome: what the platform answers, or that nothing has come for
/// too long. Whatever comes later is no answer to it.
/// </summary>
public sealed class OpenPurchase
{
    const float LongestWait = 15;

    readonly GameBlockerDialog wait = UIManager.OpenDialog<GameBlockerDialog>(DialogOrderLevel.OverAll);
    readonly Action<PurchaseFailure?> onEnd;

    /// <param name="storeId">The product's name at the platform; null when the player wants back all that was bought for good.</param>
    /// <param name="onEnd">Hears why nothing was bought, or null when all went well.</param>
    public OpenPurchase(string? storeId, Action<PurchaseFailure?> onEnd)
    {
        (StoreId, this.onEnd, wait.CloseDelay) = (storeId, onEnd, LongestWait);
        wait.OnAutoClose += () => End(PurchaseFailure.NoAnswer);
        // Something that came up meanwhile may have put an end to the wait.
        wait.OnHideEndEvent += _ => End(PurchaseFailure.NotWanted);
    }

    public string? StoreId { get; }
    public bool IsOver { get; private set; }

    public void End(PurchaseFailure? failure)
    {
        if (IsOver) return;
        IsOver = true;
        wait.Close();
        onEnd(failure);
    }
}
