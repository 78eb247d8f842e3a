namespace Core;

/// <summary>
/// The platform's way to take money. A desktop has none; a platform that sells provides its own. No answer comes inside the call that asks
/// for it, and each request for a purchase has exactly one.
/// </summary>
public class PurchaseService
{
    public static PurchaseService Current => Host.One<PurchaseService>();

    /// <summary>
    /// Raised for a product that was paid for, and again after every start until it is confirmed: so nothing that is paid can be lost.
    /// </summary>
    public event Action<string>? Paid;

    /// <summary>Raised for a product that was asked for and not paid.</summary>
    public event Action<string, PurchaseFailure>? Failed;

    public virtual bool IsSupported => false;
    public virtual bool NeedsNetwork => true;

    /// <summary>Knows the products, and can be asked for them.</summary>
    public virtual bool IsInitialized => false;

    /// <summary>What the player has left to spend, where that is practice money; null where it is real.</summary>
    public virtual decimal? PracticeMoney => null;

    public virtual void Initialize(IReadOnlyList<StoreProductMetadata> products, Action<bool> onAnswer) => Answer(() => onAnswer(false));

    public virtual void Purchase(string storeId) => ReportFailed(storeId, PurchaseFailure.Unknown);

    /// <summary>The player has what was paid for.</summary>
    public virtual void Confirm(string storeId) { }

    /// <summary>Reports again what was paid for and never confirmed.</summary>
    public virtual void ReportUnconfirmed() { }

    /// <summary>Tells what the player has bought for good.</summary>
    public virtual void Restore(Action<IReadOnlyList<string>> onAnswer) => Answer(() => onAnswer([]));

    /// <summary>The price as the platform writes it, or null when it does not know the product.</summary>
    public virtual string? GetPrice(string storeId) => null;

    /// <summary>The same as a number.</summary>
    public virtual decimal? GetPriceValue(string storeId) => null;

    protected void RaisePaid(string storeId) => Paid.SafeInvoke(storeId);

    protected void ReportFailed(string storeId, PurchaseFailure reason) => Answer(() => Failed.SafeInvoke(storeId, reason));

    protected static void Answer(Action answer, float seconds = 0) => DelayedCalls.AddDelayedAction(answer, seconds + Clock.Step);
}
