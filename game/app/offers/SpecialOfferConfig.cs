/// <summary>The offers for players who have bought something, in groups by how much they spend. All times are in hours.</summary>
public sealed class SpecialOfferConfig(Dictionary<string, object?> data)
{
    public static SpecialOfferConfig? Read(ParseConfigData data) =>
        ParseConfigData.Record(data.FullConfig, "SpecialOffersConfig", static section => new SpecialOfferConfig(section));

    public int AvailableFromLevel { get; } = data.SafeGet("fromLevel", 11);
    public int OfferDuration { get; } = data.SafeGet("offerDuration", 3);

    /// <summary>Until an offer that is still there shows itself again.</summary>
    public float DelayToNextShowingCurrentOffer { get; } = data.SafeGet("delayToNextShowingCurrentOffer", 1f);

    /// <summary>From the end of an offer that was left to the next one.</summary>
    public int NonBuyDelay { get; } = data.SafeGet("delay", 72);

    /// <summary>From a purchase to the next offer.</summary>
    public int BuyDelay { get; } = data.SafeGet("hoursFromLastBuy", 24);

    public IReadOnlyList<SpecialOfferGroupData> Groups { get; } =
        [.. ParseConfigData.Records(data, "groups", SpecialOfferGroupData.Parse).OrderBy(static group => group.Id)];
}
