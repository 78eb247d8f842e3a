/// <summary>Knows whether the server announced a newer version of the game.</summary>
public sealed class UpdateGameListener
{
    public bool isSimpleUpdateNeeded { get; private set; }

    /// <summary>The game must be updated before it is played on.</summary>
    public bool isForceUpdateNeeded { get; private set; }

    public void Initialize() => App.Models.RemoteConfig.OnUpdate += OnConfigUpdate;

    void OnConfigUpdate()
    {
        var config = App.Models.RemoteConfig;
        var isOld = BuildConfig.VersionInt < config.serverGameVersion;
        (isForceUpdateNeeded, isSimpleUpdateNeeded) = (isOld && config.isForceUpdate, isOld && !config.isForceUpdate);
    }
}
