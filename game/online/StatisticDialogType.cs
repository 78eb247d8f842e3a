namespace Orvane;

/// <summary>The kinds of dialogs whose showing the server may want to know; their names are stored.</summary>
public enum StatisticDialogType
{
    ShopOpened = 0,
    NotificationConvers = 1,
    RewardedADS_map_icon = 2,
    RewardedADS_predefeat_button = 3,
    Community = 4,
    SpecialOfferNews = 5,
    LuckyBox = 6,
    RemoveAds = 7,
    Competition_event = 8,
}
