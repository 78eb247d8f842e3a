using System.Globalization;

/// <summary>An offer for players who have never bought anything.</summary>
public sealed class StarterPackData : BaseShopOfferData
{
    /// <summary>A pack that lasts no time would be followed by another one at every look.</summary>
    public StarterPackData(Dictionary<string, object?> data) : base(data)
    {
        (Id, Duration, Delay) = (data.Get<int>("id"), ReadSpan(data.GetValueOrDefault("duration")), ReadSpan(data.GetValueOrDefault("delay")));
        if (Duration < TimeSpan.Zero || Delay < TimeSpan.Zero || Duration + Delay == TimeSpan.Zero)
            throw new FormatException($"{StoreId} needs a duration.");
    }

    public int Id { get; }

    /// <summary>How long it stays, and how long the player is left alone afterwards.</summary>
    public TimeSpan Duration { get; }
    public TimeSpan Delay { get; }

    /// <summary>"hours:minutes:seconds", of which the last may be missing and all may be large, or a number of hours.</summary>
    static TimeSpan ReadSpan(object? value)
    {
        if (value is int hours) return TimeSpan.FromHours(hours);
        if (value is not string text) return TimeSpan.Zero;
        var parts = text.Split(':', StringSplitOptions.RemoveEmptyEntries)
            .Select(static part => Math.Min(int.Parse(part, CultureInfo.InvariantCulture), ParseConfigData.Never)).ToArray();
        return TimeSpan.FromHours(parts.ElementAtOrDefault(0), parts.ElementAtOrDefault(1), parts.ElementAtOrDefault(2));
    }
}
