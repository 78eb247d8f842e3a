namespace Core;

/// <summary>What the player is called back for. Each waits at most once, and the system knows it by its number.</summary>
public enum Reminder
{
    AfterTwoDays = 1,
    AfterThreeDays = 2,
    AfterFiveDays = 3,
    AfterTenDays = 4,
    AfterTwentyDays = 5,
    AfterThirtyDays = 6,
    DailyBonus = 10,
    FirstLevels = 11,
    ManyLosses = 12,
    LastPurchase = 13,
    ManyDiamonds = 14,
    ManyBoosters = 15,
    Diamonds = 16,
    DiamondsForPayer = 17,
    Boosters = 18,
    BoostersForPayer = 19,
    AwesomeDeal = 20,
    KeyIsLostSoon = 21,
    KeyIsBack = 22,
    LuckyBox = 30,
    ContestBegins = 31,
    ContestEnds = 32,
}
