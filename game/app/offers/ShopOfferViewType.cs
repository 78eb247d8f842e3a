/// <summary>How an offer looks.</summary>
public enum ShopOfferViewType
{
    Common = 0,
    Green = 1,
    Pink = 2,
    Blue = 3,
}
