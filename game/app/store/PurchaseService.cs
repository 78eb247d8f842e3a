/// <summary>The platform's way to take money. A desktop has none; a platform that sells provides its own.</summary>
public class PurchaseService
{
    public static PurchaseService Current => Host.One<PurchaseService>();

    public virtual bool IsSupported => false;

    /// <summary>The price as the platform writes it, or null when it does not know the product.</summary>
    public virtual string? GetPrice(string storeId) => null;

    /// <summary>Tells exactly once whether the product was paid.</summary>
    public virtual void Purchase(string storeId, Action<bool> onAnswer) => onAnswer(false);
}
