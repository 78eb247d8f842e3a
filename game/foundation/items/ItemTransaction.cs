namespace Core;

/// <summary>An amount of one item that is given away or sold for diamonds.</summary>
public class ItemTransaction
{
    public ItemType ItemType { get; init; }
    public ActiveData<int> Count { get; } = new(0);

    /// <summary>Diamonds for one.</summary>
    public ActiveData<int> Price { get; } = new(0);

    /// <summary>The dialog that grants the item writes a row to the economy log.</summary>
    public bool LogGot { get; set; } = true;
    public string Name { get; init; } = "";
    public string SpecialName { get; set; } = "";
    public string Description { get; init; } = "";
    public int FullPrice => Price.Value * Count.Value;

    public ItemTransaction(int count = 0, int price = 0) => (Count.Value, Price.Value) = (count, price);
}
