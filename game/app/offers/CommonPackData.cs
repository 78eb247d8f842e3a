/// <summary>An offer that is always at hand, for players who have never spent more than a certain amount at once.</summary>
public sealed class CommonPackData(string storeId, decimal price, int diamonds, int ofEachBooster,
    float maxPayThreshold) : BaseShopOfferData(storeId, price, new(diamonds, ofEachBooster))
{
    public float MaxPayThreshold => maxPayThreshold;
}
