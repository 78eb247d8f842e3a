/// <summary>A product that is always for sale.</summary>
public sealed class StorePurchaseData(string storeId, decimal defaultPrice, StorePurchaseType purchaseType) : IPurchaseItem
{
    public StorePurchaseData(string storeId, decimal defaultPrice, StorePurchaseType purchaseType, ItemType item,
        int amount) : this(storeId, defaultPrice, purchaseType) =>
        ItemsGetters[item] = () => amount;

    public string StoreId => storeId;
    public decimal DefaultPrice => defaultPrice;
    public StorePurchaseType PurchaseType => purchaseType;

    /// <summary>It gives more for the money than all others.</summary>
    public bool IsSuperDeal { get; init; }

    /// <summary>How many of each item the buyer gets, asked for at the moment of the purchase.</summary>
    public Dictionary<ItemType, Func<int>> ItemsGetters { get; } = [];

    public IReadOnlyDictionary<ItemType, int> Items =>
        ItemsGetters.Select(static item => (item.Key, Count: item.Value())).Where(static item => item.Count > 0).ToDictionary();
}
