namespace Orvane;

/// <summary>The tests that run now.</summary>
public sealed record ABFeatureTestingConfig(bool Enabled, IReadOnlyList<ABTestData> Tests)
{
    public static ABFeatureTestingConfig Parse(Dictionary<string, object?> data) =>
        new(data.Get<bool>("enabled"), ParseConfigData.Records(data, "tests", ABTestData.Parse));
}
