/// <summary>The gift of one day.</summary>
public sealed record SmartDailyBonusData(DailyBonusType BonusType, int BonusAmount)
{
    /// <summary>Null for diamonds.</summary>
    public BoosterType? Booster => BonusType == DailyBonusType.Coins ? null : (BoosterType)BonusType;

    /// <summary>Makes it the player's.</summary>
    public void Give()
    {
        if (Booster is { } booster) App.Models.User.GetBoosterData(booster)!.AddBooster(BonusAmount);
        else App.Models.User.Coins.AddDiamonds(BonusAmount);
        // Boosters and diamonds have the same numbers among the items.
        GameEconomy.LogGot((ItemType)BonusType, BonusAmount, StatisticLogLocations.DAILY_BONUS);
    }
}
