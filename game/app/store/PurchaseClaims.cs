/// <summary>Remembers what the player was promised for money, until it is handed over.</summary>
public sealed class PurchaseClaims
{
    readonly LocalSaveString stored = new("store.claims");

    List<PurchaseClaim> All
    {
        get => Json.Read<List<PurchaseClaim>>(stored.Value) ?? [];
        set => stored.Value = Json.Write(value);
    }

    /// <summary>The latest promise holds.</summary>
    public void Add(IPurchaseItem item) => All = [.. Others(item.StoreId), new(item.StoreId, item.DefaultPrice, item.Items)];

    public void Remove(string storeId) => All = Others(storeId);

    /// <summary>
    /// What a product that was paid for brings: what was promised, or what it holds now where that is more. Null for one that nobody knows.
    /// </summary>
    public IPurchaseItem? Find(string storeId)
    {
        var (sold, promised) = (App.Models.Store.GetDataById(storeId), All.Find(claim => claim.StoreId == storeId));
        if (sold == null || promised == null) return promised ?? sold;
        return promised with
        {
            Items = sold.Items.Concat(promised.Items).GroupBy(static item => item.Key)
                .ToDictionary(static item => item.Key, static item => item.Max(static one => one.Value)),
        };
    }

    List<PurchaseClaim> Others(string storeId) => All.FindAll(claim => claim.StoreId != storeId);
}
