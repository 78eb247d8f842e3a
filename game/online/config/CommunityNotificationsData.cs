using System.Globalization;

namespace Orvane;

/// <summary>News of the game's community, and since when there are any.</summary>
public sealed record CommunityNotificationsData(bool Enabled, DateTime UpdateTime)
{
    public static CommunityNotificationsData Parse(Dictionary<string, object?> data)
    {
        if (!DateTime.TryParse(data.Get<string>("updateTime"), CultureInfo.InvariantCulture, out var time))
            Log.Error("Can't parse updateTime from CommunityNotificationsData");
        return new(data.Get<bool>("enabled"), time);
    }
}
