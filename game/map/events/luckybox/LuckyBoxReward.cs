/// <summary>A prize of the Lucky Box.</summary>
public sealed class LuckyBoxReward(LuckyBoxConfig.Item item)
{
    /// <summary>Null for diamonds.</summary>
    public BoosterType? boosterType { get; } = item.type switch
    {
        "wand" => BoosterType.HummerBooster,
        "bomb" => BoosterType.BombBooster,
        "music" => BoosterType.ColorBooster,
        _ => null,
    };

    /// <summary>The boosters have the same numbers among the items.</summary>
    public ItemType Item => (ItemType)(boosterType ?? 0);

    public int Count { get; } = item.count;

    /// <summary>Shown as the largest prize of all.</summary>
    public bool IsJackpot { get; set; }

    public bool IsCoins => boosterType == null;

    /// <summary>The first of the largest counts; the first one here wins a tie.</summary>
    public static LuckyBoxReward Best(IEnumerable<LuckyBoxReward> rewards) =>
        rewards.Aggregate(static (best, next) => next.Count > best.Count ? next : best);

    /// <summary>Two boosters of one kind, or the same number of diamonds.</summary>
    public bool IsLike(LuckyBoxReward other) => boosterType == other.boosterType && (!IsCoins || Count == other.Count);
}
