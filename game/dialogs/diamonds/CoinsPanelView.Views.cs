/// <content>Where the counter is seen, and which changes it tells by itself.</content>
public sealed partial class CoinsPanelView
{
    static readonly CoinsPanelViewData seen = new(), below = new(isUnderView: true, dontShow: true);

    /// <summary>By the class names of the views; every other view sends the counter away.</summary>
    static readonly Dictionary<string, CoinsPanelViewData> viewesWithPermanentPanel = new()
    {
        ["LevelMapScreen"] = new(addButtonShowed: true),
        ["StoreDialog"] = seen,
        ["PreLevelDialog"] = below,
        ["OkDialog"] = below,
        ["ConfirmDialog"] = below,
        ["GameBlockerDialog"] = below,
        ["BuyBoosterDialog"] = seen,
        ["NotificationDialog"] = below,
        ["AllLevelsDoneDialog"] = below,
        ["ShopOffersDialog"] = seen,
        ["AwesomeDealDialog"] = seen,
        ["SmartDailyBonusDialog"] = seen,
        ["RewardDialog"] = seen,
        ["PrefailDialog"] = seen,
        ["PrefailWithBoosterDialog"] = seen,
        ["LuckyBoxRewardDialog"] = new(dontShow: true),
    };

    /// <summary>A balance that changes for one of these reasons is nothing that the player has done.</summary>
    static readonly HashSet<string> quietReasons =
    [
        CloudDiamondsManager.ClearDiamonds, CloudDiamondsManager.SyncFBUser, CloudDiamondsManager.SyncFirstTime, CloudDiamondsManager.ClearAllDAta,
        CloudDiamondsManager.ServerData,
    ];

    public static bool CanShowPermanentCoinsPanel(string forWhat) => !quietReasons.Contains(forWhat);

    /// <summary>Where a click on the add button comes from, for the statistics.</summary>
    static StatisticLogLocations CurrentLocation() => UIManager.GetCurrentTopView() switch
    {
        PrefailDialog => StatisticLogLocations.PRE_DEFEAT_DIALOG,
        CompleteLevelDialog => StatisticLogLocations.COMPLETE,
        _ => StatisticLogLocations.LEVEL_MAP,
    };
}
