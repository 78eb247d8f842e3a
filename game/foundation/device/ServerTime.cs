namespace Core;

/// <summary>
/// A clock that the player can't move: it asks a time service at the start and after each pause, and runs on by itself. Without a service,
/// or when it does not answer, the device's clock counts.
/// </summary>
public sealed class ServerTime : MonoSingleton<ServerTime>
{
    const string Service = "time";

    DateTime now = TimeUtils.UtcNow;
    double since;

    /// <summary>The time is known, not only guessed from before the pause.</summary>
    public bool IsUpdated { get; private set; }

    public static DateTime UtcNow => Instance.now.AddSeconds(Instance.Running);

    double Running => IsUpdated ? Host.Current.Clock.RealTime - since : 0;

    protected override void OnCreated() => LoadTime();

    protected override void OnPause(bool paused)
    {
        if (!paused) LoadTime();
    }

    void LoadTime()
    {
        var address = BuildConfig.Instance[Service];
        if (address.Length == 0 || !Host.One<Device>().IsOnline)
        {
            Set(TimeUtils.UtcNow);
            return;
        }
        (now, IsUpdated) = (UtcNow, false);
        Host.One<Web>().Send(new(address), reply => Set(Read(reply) ?? TimeUtils.UtcNow));
    }

    void Set(DateTime time) => (now, since, IsUpdated) = (time, Host.Current.Clock.RealTime, true);

    /// <summary>The service counts in steps of 100 nanoseconds from 1601.</summary>
    static DateTime? Read(WebReply reply) =>
        reply.IsSuccess && Json.ParseObject(reply.Text)?.SafeGet("currentFileTime", 0L) is > 0 and var time && time < DateTime.MaxValue.ToFileTimeUtc()
            ? DateTime.FromFileTimeUtc(time)
            : null;
}
