namespace Orvane;

/// <summary>A bundle of items that the server puts together; what it does not name is not in it.</summary>
public sealed class RewardConfig(int wand, int bomb, int musicStar, int coins)
{
    public RewardConfig(int coins, int ofEachBooster) : this(ofEachBooster, ofEachBooster, ofEachBooster, coins) { }

    public RewardConfig(Dictionary<string, object?> data) : this(data.SafeGet("wand", 0), data.SafeGet("bomb", 0), data.SafeGet("music_star", 0),
        data.SafeGet("coins", 0)) { }

    public int Wand => wand;
    public int Bomb => bomb;
    public int MusicStar => musicStar;
    public int Coins => coins;

    public int GetItemNum(ItemType type) => type switch
    {
        ItemType.Diamonds => Coins,
        ItemType.HummerBooster => Wand,
        ItemType.BombBooster => Bomb,
        ItemType.ColorBooster => MusicStar,
        _ => 0,
    };
}
