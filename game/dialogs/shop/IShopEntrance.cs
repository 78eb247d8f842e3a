/// <summary>A view that the statistics tell apart when the player goes from it to the shop.</summary>
public interface IShopEntrance
{
    StatisticLogLocations ShopLocation { get; }
}
