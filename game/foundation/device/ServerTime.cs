namespace Core;

/// <summary>
/// A clock that the player can't move: it asks a time service at the start and after each pause, and runs on by itself. Where no service is
/// set the device's clock counts; it also stands in for a service that does not answer.
/// </summary>
public sealed class ServerTime : MonoSingleton<ServerTime>
{
    const string Service = "time";

    DateTime now = TimeUtils.UtcNow;
    DateTime? left;
    double since;
    bool isOff;

    /// <summary>The makers of the game can switch to the device's clock for the rest of the run.</summary>
    public static bool UseServerTime
    {
        get => BuildConfig.Instance[Service].Length > 0 && !Instance.isOff;
        set
        {
            Instance.isOff = !value;
            if (UseServerTime) Instance.LoadTime();
        }
    }

    public static DateTime UtcNow => UseServerTime ? Instance.Time : TimeUtils.UtcNow;

    /// <summary>False while the service is asked: until then the time is only a guess, and what it would end or begin should wait.</summary>
    public static bool IsKnown => !UseServerTime || Instance.IsUpdated;

    /// <summary>The time is known, not only guessed from before the pause.</summary>
    public bool IsUpdated { get; private set; }

    DateTime Time => IsUpdated ? now.AddSeconds(Host.Current.Clock.RealTime - since) : now;

    protected override void OnCreated()
    {
        if (UseServerTime) LoadTime();
    }

    protected override void OnPause(bool paused)
    {
        if (!UseServerTime) return;
        if (paused) left = TimeUtils.UtcNow;
        else if (left is { } leaving)
        {
            left = null;
            if (Host.One<Device>().IsOnline) LoadTime();
            else if (TimeUtils.UtcNow > leaving) Set(Time + (TimeUtils.UtcNow - leaving));
        }
    }

    void LoadTime()
    {
        (now, IsUpdated) = (Time, false);
        if (Host.One<Device>().IsOnline) Host.One<Web>().Send(new(BuildConfig.Instance[Service]), reply => Set(Read(reply) ?? TimeUtils.UtcNow));
        else Set(TimeUtils.UtcNow);
    }

    void Set(DateTime time) => (now, since, IsUpdated) = (time, Host.Current.Clock.RealTime, true);

    /// <summary>The service counts in steps of 100 nanoseconds from 1601.</summary>
    static DateTime? Read(WebReply reply) =>
        reply.IsSuccess && Json.ParseObject(reply.Text)?.SafeGet("currentFileTime", 0L) is > 0 and var time
            && time < DateTime.MaxValue.ToFileTimeUtc()
            ? DateTime.FromFileTimeUtc(time)
            : null;
}
