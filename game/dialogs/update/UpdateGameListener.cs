/// <summary>
/// Asks the player to update the game when the server announces a newer version: once a run, or, when the update is forced, on every way
/// into the game. A game that has no page in a store can't be updated there, so nobody is asked.
/// </summary>
public sealed class UpdateGameListener
{
    bool simpleUpdateWasShown;

    public bool isSimpleUpdateNeeded { get; private set; }

    /// <summary>The game must be updated before it is played on.</summary>
    public bool isForceUpdateNeeded { get; private set; }

    public void Initialize()
    {
        App.Models.RemoteConfig.OnUpdate += OnConfigUpdate;
        UIManager.ScreenManager.ScreenChanged += AskOn;
    }

    /// <summary>True when the player is being asked now; once a run.</summary>
    public bool ShowSimpleUpdateDialog()
    {
        if (!isSimpleUpdateNeeded || simpleUpdateWasShown) return false;
        simpleUpdateWasShown = true;
        Ask(false);
        return true;
    }

    void OnConfigUpdate()
    {
        var config = App.Models.RemoteConfig;
        var isOld = BuildConfig.VersionInt < config.serverGameVersion && AppConfig.LinkMarket.Length > 0;
        (isForceUpdateNeeded, isSimpleUpdateNeeded) = (isOld && config.isForceUpdate, isOld && !config.isForceUpdate);
    }

    /// <summary>Asks the player on the way to this screen, if there is anything to ask.</summary>
    public void AskOn(string screenName)
    {
        if (isForceUpdateNeeded && screenName is nameof(HomeScreen) or nameof(LevelMapScreen)) Ask(true);
        else if (screenName == nameof(HomeScreen)) ShowSimpleUpdateDialog();
    }

    static void Ask(bool isForced) => UIManager.OpenDialog<UpdateGameDialog>().Initialize(new(isForced, App.Models.RemoteConfig.serverGameVersion));
}
