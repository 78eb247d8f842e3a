/// <summary>The gift of one day.</summary>
public sealed record SmartDailyBonusData(DailyBonusType BonusType, int BonusAmount)
{
    /// <summary>Null for diamonds.</summary>
    public BoosterType? Booster => BonusType == DailyBonusType.Coins ? null : (BoosterType)BonusType;

    /// <summary>Makes it the player's.</summary>
    public void Give()
    {
        // Boosters and diamonds have the same numbers among the items.
        var item = (ItemType)BonusType;
        App.Models.User.Give(item, BonusAmount);
        GameEconomy.LogPresent(item, BonusAmount, StatisticLogLocations.DAILY_BONUS);
    }
}
