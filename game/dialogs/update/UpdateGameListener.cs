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

    public void Initialize() => App.Models.RemoteConfig.OnUpdate += OnConfigUpdate;

    /// <summary>True when the player is being asked now, and can do nothing else.</summary>
    public bool ShowForceUpdateDialog()
    {
        if (isForceUpdateNeeded) Ask(true);
        return isForceUpdateNeeded;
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

    static void Ask(bool isForced) => UIManager.OpenDialog<UpdateGameDialog>().Initialize(new(isForced, App.Models.RemoteConfig.serverGameVersion));
}
