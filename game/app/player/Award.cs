/// <summary>A reward that was granted.</summary>
[Spare]
public sealed class Award
{
    public ItemType Type { get; init; }
    public int Count { get; init; }
    /// <summary>
    /// Left out of the initializer it is empty, not null; Source does the same.
    /// </summary>
    public string LocalizedCount { get; init; } = "";
    public bool RealPurchase { get; init; }
    public string Source { get; init; } = "";
}
