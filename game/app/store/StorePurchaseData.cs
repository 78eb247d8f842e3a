/// <summary>A product, with what it contains.</summary>
/// <param name="storeId">Its name at the platform.</param>
/// <param name="defaultPrice">In US dollars, for as long as the platform has not named its own price.</param>
public sealed class StorePurchaseData(string storeId, decimal defaultPrice)
{
    public string StoreId => storeId;
    public decimal DefaultPrice => defaultPrice;

    /// <summary>How many of each item the buyer gets, asked for at the moment of the purchase.</summary>
    public Dictionary<ItemType, Func<int>> ItemsGetters { get; } = [];

    public string LocalizedPrice => PurchaseService.Current.GetPrice(storeId) ?? FormattableString.Invariant($"{defaultPrice}$");
}
