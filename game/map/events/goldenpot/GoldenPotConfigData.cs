namespace Gameplay.GoldenPot;

/// <summary>Reads a pot's settings from the server's configuration.</summary>
public static class GoldenPotConfigData
{
    const string Section = "EventGoldenPotConfig";

    /// <summary>
    /// Null when the server says nothing about the pot. Settings that no pot can be made of switch it off, as "enabled" alone does.
    /// </summary>
    public static GoldenPotGameEventModel? GetGoldenPotConfigData(ParseConfigData config) =>
        config.FullConfig.ContainsKey(Section) ? ParseConfigData.Record(config.FullConfig, Section, Parse) ?? new() : null;

    static GoldenPotGameEventModel Parse(Dictionary<string, object?> data)
    {
        var model = new GoldenPotGameEventModel
        {
            Enabled = data.Get<bool>("enabled"),
            maxValue = data.Get<int>("maxValue"),
            minValue = data.Get<int>("minValue"),
            EventLevelBegin = data.Get<uint>("EventLevelBegin"),
            rewards = ParseConfigData.Records(data, "rewards", ParseReward),
        };
        return model.minValue < model.maxValue ? model : throw new FormatException("A pot must hold more than the least that is sold.");
    }

    static GoldenPotGameEventModel.Reward ParseReward(Dictionary<string, object?> row) =>
        new(row.Get<string>("level"), row.Get<int>("min"), row.Get<int>("move"), row.Get<int>("max"));
}
