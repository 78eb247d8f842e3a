/// <summary>What a day's gift is made of. The boosters have the same numbers as everywhere.</summary>
public enum DailyBonusType
{
    /// <summary>Diamonds.</summary>
    Coins = 0,
    HummerBooster = 1,
    BombBooster = 2,
    ColorBooster = 3,
}
