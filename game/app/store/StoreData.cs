/// <summary>What is for sale.</summary>
public sealed class StoreData
{
    public StorePurchaseData GoldenPotPurchase { get; } = new("quor_golden_pot", 5.99m);

    /// <summary>Buying the pot gives as many diamonds as it holds then.</summary>
    public void AddPotDiamondsGetter(Func<int> diamonds) => GoldenPotPurchase.ItemsGetters[ItemType.Diamonds] = diamonds;
}
