namespace Orvane;

/// <summary>When an advert may come that nobody has asked for.</summary>
/// <param name="Interval">Seconds since the last one.</param>
/// <param name="NotOnFirst">Never at the first start of the game.</param>
/// <param name="Networks">Groups of names of those who may show it.</param>
public sealed record FSAdsItemData(int Interval, bool NotOnFirst, List<List<string>> Networks)
{
    /// <summary>The game's own way to show adverts.</summary>
    const string Enhance = "en";

    public bool HasEnhance => Networks.Exists(static group => group.Contains(Enhance));

    /// <summary>Another game of the makers is shown: one group, and nobody in it.</summary>
    public bool IsCrossPromo => Networks is [{ Count: 0 }];

    public static FSAdsItemData Parse(Dictionary<string, object?> data) =>
        new(data.Get<int>("interval"), data.SafeGet("notonfirst", false),
            [.. Lists(data.GetValueOrDefault("networks")).Select(static group => group.Select(static name => $"{name}").ToList())]);

    static IEnumerable<List<object?>> Lists(object? networks) => (networks as List<object?> ?? []).OfType<List<object?>>();
}
