/// <summary>Decides which offers the player gets, and when. Nothing is offered where nothing can be bought.</summary>
public sealed partial class ShopOffersController
{
    /// <summary>From the first moment without another offer on, the common pack stays the same for the rest of the run.</summary>
    bool commonPackWasSet;

    static ShopOffersData Data => App.Models.ShopOffers;
    static LocalSaveData Save => App.SaveData;
    static bool IsPaidUser => App.Models.User.IsPaidUser;

    /// <summary>An offer is there, and it is time that it shows itself.</summary>
    public bool NeedShowShopOfferDialog => GetCurrentExtraOffer() != null && TimeUtils.UtcNow >= Save.NextShopOfferDialogShowTime.Value;

    public void SubscribeToEvents()
    {
        App.Models.MapProgressManager.OnUpdate += UpdateCurrentPacks;
        App.Controllers.Store.ProductPurchased += OnBought;
        App.Controllers.Store.PurchaseSucceedEvent += _ => UpdateCurrentPacks();
    }

    public void SetConfigs(StarterPackConfig? starterPacks, SpecialOfferConfig? specialOffers, IAPSaleData? sale)
    {
        (Data.StarterPackConfig, Data.SpecialOfferConfig, Data.AwesomeDeal) = (starterPacks, specialOffers, sale);
        UpdateCurrentPacks();
    }

    public void UpdateCurrentPacks()
    {
        if (!App.Controllers.Store.IsAvailable) return;
        if (IsPaidUser) Data.SpecialOffer = GetSpecialOffer(Data.SpecialOfferConfig);
        else Data.StarterPack = GetStarterPack(Data.StarterPackConfig);
        if (!commonPackWasSet)
            Data.CommonPack = ShopOffersData.CommonPacks.FirstOrDefault(static pack => pack.MaxPayThreshold > Save.MaxPlayerSpentAmount.Value)
                ?? ShopOffersData.CommonPacks[^1];
        commonPackWasSet |= GetCurrentExtraOffer() == null;
    }

    /// <summary>The offer that is there for a while only.</summary>
    public BaseShopOfferData? GetCurrentExtraOffer() => IsPaidUser ? Data.SpecialOffer : Data.StarterPack;

    public BaseShopOfferData? GetCurrentShopOffer() => GetCurrentExtraOffer() ?? Data.CommonPack;

    public IAPSaleData? GetCurrentAwesomeDeal() =>
        App.Controllers.Store.IsAvailable && Data.AwesomeDeal is { } sale && sale.StartDate < TimeUtils.UtcNow
            && TimeUtils.UtcNow < sale.EndDate ? sale : null;

    /// <summary>UTC. The common pack has no end.</summary>
    public DateTime GetExpire(BaseShopOfferData offer) =>
        offer.StoreId == Data.StarterPack?.StoreId ? Save.CurrentStarterPackExpireTime.Value
        : offer.StoreId == Data.SpecialOffer?.StoreId ? Save.CurrentSpecialOfferExpireTime.Value
        : DateTime.MaxValue;

    /// <summary>The player has seen the offer, and is left alone with it for some hours.</summary>
    public void MarkDialogShown()
    {
        var hours = GetCurrentExtraOffer() == null ? 0
            : IsPaidUser ? Data.SpecialOfferConfig!.DelayToNextShowingCurrentOffer
            : Data.StarterPackConfig!.DelayToNextShowingCurrentOffer;
        Save.NextShopOfferDialogShowTime.Value = TimeUtils.UtcNow.AddHours(hours);
    }

    /// <summary>A limited offer ends when it is taken.</summary>
    static void OnBought(string storeId)
    {
        if (Data.StarterPack?.StoreId == storeId) EndNow(Save.CurrentStarterPackExpireTime);
        if (Data.SpecialOffer?.StoreId == storeId) EndNow(Save.CurrentSpecialOfferExpireTime);
    }

    static void EndNow(LocalSaveDateTime expire)
    {
        if (expire.Value > TimeUtils.UtcNow) expire.Value = TimeUtils.UtcNow;
    }
}
