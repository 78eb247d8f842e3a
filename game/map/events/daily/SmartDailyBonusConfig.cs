/// <summary>The gifts of a week in which the player comes every day.</summary>
public static class SmartDailyBonusConfig
{
    static readonly SmartDailyBonusData[] smartDilyBonuses =
    [
        new(DailyBonusType.Coins, 100),
        new(DailyBonusType.HummerBooster, 1),
        new(DailyBonusType.BombBooster, 1),
        new(DailyBonusType.Coins, 300),
        new(DailyBonusType.ColorBooster, 1),
        new(DailyBonusType.Coins, 500),
        new(DailyBonusType.Coins, 1000),
    ];

    /// <summary>Days count from 0 here. There is nothing on any other day.</summary>
    public static SmartDailyBonusData GetSmartDailyBonus(int day) =>
        day >= 0 && day < smartDilyBonuses.Length ? smartDilyBonuses[day] : new(DailyBonusType.Coins, 0);
}
