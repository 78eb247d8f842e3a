namespace Core;

/// <summary>What the player can own, win or buy. The values travel in gift texts, so they never change.</summary>
public enum ItemType
{
    Diamonds = 0,
    HummerBooster = 1,
    BombBooster = 2,
    ColorBooster = 3,
    LevelUpChest = 9,
    RemoveAds = 101,
}
