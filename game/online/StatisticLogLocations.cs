namespace Orvane;

/// <summary>The places in the game where something is bought, spent or received.</summary>
public enum StatisticLogLocations
{
    IN_LEVEL = 1,
    LEVEL_MAP = 2,
    PRE_DEFEAT_DIALOG = 3,
    DEFEAT = 4,
    COMPLETE = 5,
    DAILY_BONUS = 6,
    FB_REWARD_SETTING = 7,
    FB_REWARD_PRELEVEL = 8,
    FB_REWARD_COMPLETE = 9,
    PRE_LEVEL_REWARD_AD = 10,
    LEVEL_MAP_SPECIAL_OFFER_ICON = 11,
    SETTINGS = 12,
    PRELEVEL = 13,
    LEVEL_MAP_SPECIAL_OFFER_AUTOSHOW = 14,
    LUCKY_BOX = 15,
    FREE_BONUS = 17,
    REMOVE_ADS_DIALOG = 20,
}
