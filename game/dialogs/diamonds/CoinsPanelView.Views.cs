/// <content>Which changes the counter tells by itself, and from where it leads to the shop.</content>
public sealed partial class CoinsPanelView
{
    /// <summary>A balance that changes for one of these reasons is nothing that the player has done.</summary>
    static readonly HashSet<string> quietReasons =
    [
        CloudDiamondsManager.ClearDiamonds, CloudDiamondsManager.SyncFBUser, CloudDiamondsManager.SyncFirstTime, CloudDiamondsManager.ClearAllDAta,
        CloudDiamondsManager.ServerData,
    ];

    public static bool CanShowPermanentCoinsPanel(string forWhat) => !quietReasons.Contains(forWhat);

    /// <summary>Where a click on the add button comes from, for the statistics.</summary>
    static StatisticLogLocations CurrentLocation() =>
        (UIManager.GetCurrentTopView() as IShopEntrance)?.ShopLocation ?? StatisticLogLocations.LEVEL_MAP;
}
