namespace Orvane;

/// <summary>How many of a booster a new player gets.</summary>
public sealed record DefaultBoostersData(string BoosterType, int DefaultCount)
{
    public static DefaultBoostersData Parse(Dictionary<string, object?> data) => new(data.SafeGet("type", ""), data.SafeGet("count", 0));
}
