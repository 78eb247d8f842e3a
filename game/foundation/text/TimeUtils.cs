namespace Core;

/// <summary>The device's clock.</summary>
public static class TimeUtils
{
    public static DateTime UtcNow => Host.Current.Clock.UtcNow();

    public static DateTime Now => UtcNow.ToLocalTime();

    /// <summary>Whole seconds since 1970.</summary>
    public static uint UnixTimeNow => (uint)(UtcNow - DateTime.UnixEpoch).TotalSeconds;
}
