/// <summary>The boosters that are sold for diamonds.</summary>
public sealed class BoosterStoreData
{
    /// <summary>
    /// UserData.BoosterPrices indexes this directly for each of the player's boosters, so a type
    /// without an entry here would throw there.
    /// </summary>
    public IReadOnlyDictionary<BoosterType, ItemTransaction> Items { get; } = new Dictionary<BoosterType, ItemTransaction>
    {
        [BoosterType.HummerBooster] = new(1, 600) { ItemType = ItemType.HummerBooster, Name = "Hummer", Description = "Hummer booster purchase" },
        [BoosterType.BombBooster] = new(1, 800) { ItemType = ItemType.BombBooster, Name = "Bomb", Description = "Bomb booster purchase" },
        [BoosterType.ColorBooster] = new(1, 950) { ItemType = ItemType.ColorBooster, Name = "Color", Description = "Color Bomb booster purchase" },
    };

    /// <summary>
    /// Null for a type without an entry, where the indexer would throw.
    /// </summary>
    public ItemTransaction? GetItemByBoosterType(BoosterType type) => Items.GetValueOrDefault(type);
}
