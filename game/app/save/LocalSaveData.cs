using System.Globalization;

/// <summary>What the game keeps about the player on this device. Each value is written as soon as it changes.</summary>
public sealed partial class LocalSaveData
{
    public LocalSaveFloat HintTime { get; } = new("Data.HintTime", LocConfig.DEF_HINT_TIME);

    /// <summary>The highest level that was ever won.</summary>
    public LocalSaveInt MaxDoneLevel { get; } = new("Data.MaxDoneLevel", least: 0, most: AppConfig.LevelCount);

    /// <summary>The level that the player's character stands on.</summary>
    public LocalSaveInt LastShowedLevel { get; } = new("Data.LastShowedLevel", least: 0, most: AppConfig.LevelCount);

    public LocalSaveBool MusicEnabled { get; } = new("Data.MusicEnabled", true);
    public LocalSaveBool SoundEnabled { get; } = new("Data.SoundEnabled", true);
    public LocalSaveInt CurrentLang { get; } = new("Data.CurrentLang", least: (int)LanguagesList.Eng, most: (int)LanguagesList.Dut);

    /// <summary>UTC.</summary>
    public LocalSaveDateTime InstallDate { get; } = new("InstallDate", TimeUtils.UtcNow);

    public LocalSaveBool WasFirstLaunch { get; } = new("WasFirstLaunch");
    public LocalSaveBool PrehistoryShown { get; } = new("Data.PrehistoryShown");
    public LocalSaveBool AnyMatchByPlayer { get; } = new("Data.AnyMatchByPlayer");
    public LocalSaveInt SessionNumber { get; } = new("Data.SessionNumber");
    public LocalSaveInt LogFirstLaunchStep { get; } = new("Data.LogFirstLaunchStep");
    public LocalSaveDateTime LastPlayedDateTime { get; } = new("Data.LastPlayedDateTime");
    public LocalSaveLong LastPlayedVersion { get; } = new("Data.LastPlayedVersion");

    public LocalSaveBool SendErrors { get; } = new("Data.SendErrors");
    public LocalSaveBool SendErrorsConsentShowed { get; } = new("Data.SendErrorsConsentShowed");

    public LocalSaveInt NotificationDialogShowCount { get; } = new("NotificationDialogShowCount");
    public LocalSaveDateTime NotificationLastShowDate { get; } = new("NotificationLastShowDate");
    public LocalSaveBool NotificationDialogDisabled { get; } = new("NotificationDialogDisabled");

    public LocalSaveBool IsPPAcepted { get; } = new("Data.ppAcepted");
    public LocalSaveString ppAcceptDate { get; } =
        new("Data.PPDate", DateTime.MinValue.ToString(GDPRResolver.PP_DATE_FORMAT, CultureInfo.InvariantCulture));
    public LocalSaveBool PRIVACY_isUserInsideGDPRRegion { get; } = new("Data.PRIVACY_isUserInsideGDPRRegion", true);
    public LocalSaveBool PRIVACY_wasCheckedForGDPRRegion { get; } = new("PRIVACY_wasCheckedForGDPRRegion");
    public LocalSaveBool PRIVACY_wasUserAskedAboutDataCollection { get; } = new("Data.PRIVACY_wasUserAskedAboutDataCollection");
    public LocalSaveBool PRIVACY_isDataCollectionAllowed { get; } = new("Data.PRIVACY_isDataCollectionAllowed");

    /// <summary>Which of the map's wishes the player saw last, and in which run of the game there was time for one.</summary>
    public LocalSaveInt LastWish { get; } = new("Data.LastWish", -1, least: -1);
    public LocalSaveInt LastRunWithWish { get; } = new("Data.LastRunWithWish");

    public LocalSaveBool AppWasRated { get; } = new("Data.AppWasRated");
    public LocalSaveInt LastLevelRateDialogShowed { get; } = new("Data.LastLevelRateDialogShowed", -1);
    public LocalSaveDateTime LastCommunityClicked { get; } = new("Data.LastCommunityClicked");
    public LocalSaveBool CommunityButtonNeverClicked { get; } = new("Data.CommunityButtonNeverClicked", true);

    /// <summary>The pot's diamonds are the player's, but its file may still hold them.</summary>
    public LocalSaveBool PotIsSold { get; } = new("PotEvent.IsSold");
    public LocalSaveDateTime PotDialogShowDate { get; } = new("PotEvent.DialogShowDate");
    public LocalSaveDateTime LastInterstitialAdTime { get; } = new("AdsController.LastInterstitialAdTime.Key");

    public LocalSaveInt PurchasesCount { get; } = new("Data.PurchasesCount");
    public LocalSaveDateTime LastPurchaseDate { get; } = new("Data.LastPurchaseDate");
    public LocalSaveDateTime LastBuyTime { get; } = new("Data.LastBuyTime");
    public LocalSaveFloat TotalPlayerSpentAmount { get; } = new("Data.TotalPlayerSpentAmount");
    public LocalSaveFloat LastPlayerSpentAmount { get; } = new("Data.LastPlayerSpentAmount");
    public LocalSaveFloat MaxPlayerSpentAmount { get; } = new("Data.MaxPlayerSpentAmount");
    public LocalSaveDateTime NextShopOfferDialogShowTime { get; } = new("Data.NextShopOfferDialogShowTime", DateTime.MaxValue);
    public LocalSaveInt CurrentStarterPack { get; } = new("Data.CurrentStarterPack", -1);
    public LocalSaveDateTime CurrentStarterPackExpireTime { get; } = new("Data.CurrentStarterPackExpireTime");
    public LocalSaveInt CurrentSpecialOfferGroup { get; } = new("Data.CurrentSpecialOfferGroup", -1);
    public LocalSaveInt CurrentSpecialOfferNum { get; } = new("Data.CurrentSpecialOfferNum", -1);
    public LocalSaveDateTime SpecialOfferStartTime { get; } = new("Data.SpecialOfferStartTime");
    public LocalSaveDateTime CurrentSpecialOfferExpireTime { get; } = new("Data.CurrentSpecialOfferExpireTime");
    public LocalSaveInt LastCalculatedSpecialOfferGroup { get; } = new("Data.LastSpecialOfferGroup", -1);

    /// <summary>The dialog that offers to remove the adverts has been shown in this run.</summary>
    public bool RemoveAdsDialogShown { get; set; }

    /// <summary>The player came back after five days or more.</summary>
    [Spare] public bool LastSessionOver5Days { get; private set; }

    /// <summary>This is the first run of a new version.</summary>
    [Spare] public bool IsUpdatedVersion { get; private set; }

    /// <summary>Reads what was stored, and looks at how long ago and in which version the game was played.</summary>
    public void InitData()
    {
        InstallDate.Keep();
        TakeOldLevel();
        FetchFromLocalStorage();
        CheckLastSession();
        CheckAppUpdated();
    }

    /// <summary>Older games kept the highest level a second time, for the server.</summary>
    void TakeOldLevel()
    {
        const string key = "cloud.maxDoneLevel";
        MaxDoneLevel.Value = Math.Max(MaxDoneLevel.Value, Math.Min(settings.GetInt(key), AppConfig.LevelCount));
        settings.Remove(key);
    }

    void CheckLastSession()
    {
        var (last, now) = (LastPlayedDateTime.Value, TimeUtils.UtcNow);
        if (now > last) LastSessionOver5Days = last != DateTime.MinValue && (now - last).TotalDays >= 5 && MaxDoneLevel.Value > 3;
        LastPlayedDateTime.Value = now;
    }

    void CheckAppUpdated()
    {
        var played = LastPlayedVersion.Value;
        if (played >= BuildConfig.VersionInt) return;
        LastPlayedVersion.Value = BuildConfig.VersionInt;
        IsUpdatedVersion = played > 0;
    }
}
