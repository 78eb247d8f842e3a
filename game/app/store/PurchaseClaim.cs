/// <summary>What the player was promised with a product. An offer may be gone or changed by the time that the payment is reported.</summary>
public sealed record PurchaseClaim(string StoreId, decimal DefaultPrice, IReadOnlyDictionary<ItemType, int> Items) : IPurchaseItem;
