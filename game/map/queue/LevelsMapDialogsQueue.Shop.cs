/// <content>What wants something of the player: an opinion, or money.</content>
public sealed partial class LevelsMapDialogsQueue
{
    static LocalSaveData Save => App.SaveData;

    /// <summary>Adverts can be ended by a purchase. Who has come far enough to see some hears of it once a run, and never beside another offer.</summary>
    static bool NeedShowRemoveAds =>
        App.Controllers.Ads.HasInterstitials && Save.MaxDoneLevel.Value >= App.Models.AdsConfig.FullScreenAddFromLevel
        && App.Controllers.Store.IsAvailable && !App.Models.User.IsPaidUser && !Save.RemoveAdsDialogShown
        && App.Controllers.ShopOffers.GetCurrentExtraOffer() == null;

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

    bool ShowRemoveAds()
    {
        currentUrgentDialogs.Remove(UrgentDialogType.RemoveAds);
        if (!NeedShowRemoveAds) return false;
        Save.RemoveAdsDialogShown = true;
        UIManager.OpenDialog<RemoveAdsDialog>();
        return true;
    }
}
