/// <summary>Diamonds and boosters for one price, as the server's configuration puts them together.</summary>
public class BaseShopOfferData : IPurchaseItem
{
    public BaseShopOfferData(string storeId, decimal price, RewardConfig content)
    {
        if (price <= 0) throw new FormatException($"{storeId} must cost something.");
        (StoreId, DefaultPrice) = (storeId, price);
        Items = ((ItemType[])[ItemType.HummerBooster, ItemType.BombBooster, ItemType.ColorBooster, ItemType.Diamonds])
            .Where(item => content.GetItemNum(item) > 0).ToDictionary(static item => item, content.GetItemNum);
    }

    public BaseShopOfferData(Dictionary<string, object?> data) : this(data.Get<string>("product"), data.Get<decimal>("price"),
        new(data.Get<Dictionary<string, object?>>("items")))
    {
        Discount = Math.Clamp(Math.Abs(data.Get<int>("discount")), 1, 99);
        if (Enum.TryParse<ShopOfferViewType>(data.SafeGet("packType", ""), out var look) && Enum.IsDefined(look)) ViewType = look;
    }

    public string StoreId { get; }
    public decimal DefaultPrice { get; }
    public IReadOnlyDictionary<ItemType, int> Items { get; }

    /// <summary>How much less this costs than all its things bought singly, in percent.</summary>
    public int Discount { get; init; }
    public ShopOfferViewType ViewType { get; init; }
}
