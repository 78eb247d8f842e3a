/// <summary>The models that live as long as the game. None may use the registry while it is being made.</summary>
public sealed class AppData
{
    public UserData User { get; } = new();
    public MapData Map { get; } = new();
    public ServerConfigGameData RemoteConfig { get; } = new();
    public AdsConfigData AdsConfig { get; } = new();
    public BoosterStoreData BoosterStore { get; } = new();
    public StoreData Store { get; } = new();
    public ShopOffersData ShopOffers { get; } = new();
    public SettingsData Settings { get; } = new();
    public LocalSaveData SaveData { get; } = new();
    public MapProgressManager MapProgressManager { get; } = new();
    public LeaderBoardManager LeaderBoardManager { get; } = new();
    public GDPRResolver ResolverGDPR { get; } = new();
    public ABTestingModel ABTesting { get; } = new();
    public HiddenInfoData HiddenInfo { get; } = new();
}
