namespace Orvane;

/// <summary>A bundle of items that the server puts together; what it does not name is not in it.</summary>
public sealed class RewardConfig(Dictionary<string, object?> data)
{
    public int Wand { get; } = data.SafeGet("wand", 0);
    public int Bomb { get; } = data.SafeGet("bomb", 0);
    public int MusicStar { get; } = data.SafeGet("music_star", 0);
    public int Coins { get; } = data.SafeGet("coins", 0);

    public int GetItemNum(ItemType type) => type switch
    {
        ItemType.Diamonds => Coins,
        ItemType.HummerBooster => Wand,
        ItemType.BombBooster => Bomb,
        ItemType.ColorBooster => MusicStar,
        _ => 0,
    };
}
