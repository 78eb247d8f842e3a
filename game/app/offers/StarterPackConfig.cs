/// <summary>The packs for players who have never bought anything, which follow each other.</summary>
public sealed class StarterPackConfig(Dictionary<string, object?> data)
{
    public static StarterPackConfig? Read(ParseConfigData data) =>
        ParseConfigData.Record(data.FullConfig, "StarterPacksConfig", static section => new StarterPackConfig(section));

    public int AvailableFromLevel { get; } = data.SafeGet("availableFromLevel", 11);

    /// <summary>Hours until a pack that is still there shows itself again.</summary>
    public float DelayToNextShowingCurrentOffer { get; } = data.SafeGet("delayToNextShowingCurrentOffer", 1f);

    public IReadOnlyList<StarterPackData> Offers { get; } =
        [.. ParseConfigData.Records(data, "offers", static pack => new StarterPackData(pack)).OrderBy(static pack => pack.Id)];
}
