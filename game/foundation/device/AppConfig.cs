namespace Core;

/// <summary>The game's build constants.</summary>
public static class AppConfig
{
    /// <summary>Set in the settings of builds for the game's makers.</summary>
    public static bool CHEATS_ENABLED => BuildConfig.Instance["build", "cheats"] == "true";

    public const string GameName = "Quorra Bizzle";

    /// <summary>The name by which systems know the program.</summary>
    public const string PackageId = "QuorraBizzle";

    /// <summary>The number of the last level. The build counts their files in content/levels/boards.</summary>
    public const int LevelCount = BuiltContent.Levels;

    /// <summary>The most stars that a level can bring.</summary>
    public const int MaxStars = 3;

    /// <summary>A levels file from the server counts only from this version on.</summary>
    public const int EmbendedLevelsVersion = 16;

    /// <summary>A build for developers, which has their screens as well.</summary>
    public static bool DEV_BUILD => BuildConfig.Instance["build", "developer"] == "true";

    /// <summary>A build for guests among the makers, who get a part of the tools.</summary>
    public static bool GUEST_BUILD => BuildConfig.Instance["build", "guest"] == "true";

    /// <summary>The diamonds for the first login to the social network.</summary>
    public const int FbConnectReward = 1500;

    public const int SmartDailyBonusFromLevel = 7;
    public const int FirstBoosterLevel = 12;
    public const int SecondBoosterLevel = 14;
    public const int ThirdBoosterLevel = 18;

    /// <summary>Later levels than this may show an advertising banner.</summary>
    public const int BannerAdsFromLevel = 3;

    /// <summary>The share of the view's height that the advertising banner takes, more in a small window; 0 where there are no banners.</summary>
    public static float BannerHeightPortion =>
        AdsService.Current.HasBanner ? BannerHeight(Host.Current.Screen.Window.Y) / Host.Current.Screen.Window.Y : 0;

    public static string LinkPrivacyPolicy => BuildConfig.Instance["links", "privacy"];
    /// <summary>The game's page in a store.</summary>
    public static string LinkMarket => BuildConfig.Instance["links", "market"];

    /// <summary>Where the games lie that this one may show between its levels; the id of one follows.</summary>
    public static string LinkPromotions => BuildConfig.Instance["links", "promotions"];

    /// <summary>The game may show others of its makers.</summary>
    public static bool CrossPromoEnabled => LinkPromotions.Length > 0;

    public static string LinkGameCommunity => BuildConfig.Instance["links", "community"];
    public static string ContactSupportMail => BuildConfig.Instance["links", "support"];

    /// <summary>How many a new player owns.</summary>
    public static int GetBoosterDefaultCount(BoosterType type) => type == BoosterType.None ? 0 : 3;

    static float BannerHeight(float window) => window > 720 ? 90 : window > 400 ? 50 : 32;
}
