/// <summary>Offers for players who spend between two amounts.</summary>
public sealed record SpecialOfferGroupData(int Id, float MinSpend, float MaxSpend, IReadOnlyList<BaseShopOfferData> Offers)
{
    /// <summary>
    /// Unlike SpecialOfferConfig, which reads its numbers with SafeGet and a default, this names no
    /// fallback for id, from and to.
    /// </summary>
    public static SpecialOfferGroupData Parse(Dictionary<string, object?> data) =>
        new(data.Get<int>("id"), data.Get<float>("from"), data.Get<float>("to"),
            ParseConfigData.Records(data, "offers", static offer => new BaseShopOfferData(offer)));
}
