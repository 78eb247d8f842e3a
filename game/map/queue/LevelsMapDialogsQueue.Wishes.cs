/// <content>
/// What wants something of the player: money, or an opinion. A visit to the map has room for one of them: as the first thing that is seen there, or
/// when the player rests after all else.
/// </content>
public sealed partial class LevelsMapDialogsQueue
{
    const float LongRest = 4, ShortRest = .8f;

    /// <summary>Whoever has hurried through the map for so many days is asked in a shorter rest, on a day with little news.</summary>
    const int DaysInHurry = 2;

    static readonly Func<bool>[] wishes =
        [static () => ShowGoldenPot(isForSale: true), ShowRateUs, ShowShopOffer, ShowPushNotification, ShowRemoveAds];

    /// <summary>Nothing has covered the map in this visit, or the player has rested since.</summary>
    bool mayAsk = true;
    bool hasAsked;
    int covers;

    static LocalSaveData Save => App.SaveData;

    float RestBeforeWish =>
        covers > 1 || (TimeUtils.Now.Date - Save.LastWishDate.Value).Duration().TotalDays < DaysInHurry ? LongRest : ShortRest;

    /// <summary>A dialog has opened over the map.</summary>
    public void OnCovered() => (mayAsk, covers) = (false, covers + 1);

    /// <summary>
    /// Adverts can be ended by a purchase. Who has come far enough to see some hears of it once a run, and never beside another offer.
    /// </summary>
    static bool NeedShowRemoveAds =>
        App.Controllers.Ads.HasInterstitials && Save.MaxDoneLevel.Value >= App.Models.AdsConfig.FullScreenAddFromLevel
        && App.Controllers.Store.IsAvailable && !App.Models.User.IsPaidUser && !Save.RemoveAdsDialogShown
        && App.Controllers.ShopOffers.GetCurrentExtraOffer() == null;

    /// <summary>They take turns, or one that comes every day would keep the others away for ever.</summary>
    bool ShowWish()
    {
        currentUrgentDialogs.Remove(UrgentDialogType.RemoveAds);
        if (!mayAsk || hasAsked) return false;
        Save.LastWishDate.Value = TimeUtils.Now.Date;
        for (var next = 1; next <= wishes.Length && !hasAsked; next++)
        {
            var turn = (Save.LastWish.Value + next) % wishes.Length;
            hasAsked = wishes[turn]();
            if (hasAsked) Save.LastWish.Value = turn;
        }
        return hasAsked;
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
