/// <summary>The controllers that live as long as the game. None may use the registry while it is being made.</summary>
public sealed class AppControllers
{
    public TipsConfigLoaderController Tips => Host.One<TipsConfigLoaderController>();
    public ScoresController Scores => OrvaneMain.Instance.Scores;
    public LocalizationController Localization { get; } = new();
    public ClearProgressController ClearProgress { get; } = new();
    public InitialStepController InitialStepController { get; } = new();
    public StatisticController StatisticController { get; } = new();
    public CrashReportSender CrashReportSender { get; } = new();
    public AdsController Ads { get; } = new();
    public StoreController Store { get; } = new();
    public ShopOffersController ShopOffers { get; } = new();
    public FbController FbController { get; } = new();
}
