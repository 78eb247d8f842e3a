/// <content>What wants something of the player: money, or an opinion. It has a visit of its own.</content>
public sealed partial class LevelsMapDialogsQueue
{
    /// <summary>Nothing has covered the map in this visit.</summary>
    public bool MayAsk { get; set; } = true;

    static LocalSaveData Save => App.SaveData;

    /// <summary>
    /// Adverts can be ended by a purchase. Who has come far enough to see some hears of it once a run, and never beside another offer.
    /// </summary>
    static bool NeedShowRemoveAds =>
        App.Controllers.Ads.HasInterstitials && Save.MaxDoneLevel.Value >= App.Models.AdsConfig.FullScreenAddFromLevel
        && App.Controllers.Store.IsAvailable && !App.Models.User.IsPaidUser && !Save.RemoveAdsDialogShown
        && App.Controllers.ShopOffers.GetCurrentExtraOffer() == null;

    /// <summary>A wish that doesn't get its turn now comes with another visit.</summary>
    bool ShowWish()
    {
        currentUrgentDialogs.Remove(UrgentDialogType.RemoveAds);
        return MayAsk && (ShowGoldenPot(isForSale: true) || ShowRateUs() || ShowShopOffer() || ShowPushNotification() || ShowRemoveAds());
    }

    /// <summary>Only where there is a page on which the game can be rated.</summary>
    static bool ShowRateUs()
    {
        var (rule, level) = (App.Models.RemoteConfig.RateUs, Save.MaxDoneLevel.Value);
        if (AppConfig.LinkMarket.Length == 0 || !rule.Enabled || Save.AppWasRated.Value) return false;
        if (level < rule.StartLevel || level < Save.LastLevelRateDialogShowed.Value + rule.RepeatLevel) return false;
        UIManager.OpenDialog<RateUsDialog>();
        return true;
    }

    static bool ShowShopOffer() =>
        App.Controllers.ShopOffers.NeedShowShopOfferDialog
        && App.Controllers.ShopOffers.ShowExtraOfferDialog(StatisticLogLocations.LEVEL_MAP_SPECIAL_OFFER_AUTOSHOW) != null;

    static bool ShowPushNotification()
    {
        if (!NotificationCenter.TakeTurnToAsk()) return false;
        UIManager.OpenDialog<NotificationDialog>();
        return true;
    }

    static bool ShowRemoveAds()
    {
        if (!NeedShowRemoveAds) return false;
        Save.RemoveAdsDialogShown = true;
        UIManager.OpenDialog<RemoveAdsDialog>();
        return true;
    }
}
