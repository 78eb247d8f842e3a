using System.Text.Json;

namespace Loc.Models.Levels;

/// <summary>Level descriptions as text: JSON, plain or packed behind a mark.</summary>
public static class LevelConfigText
{
    public const string PackedMark = "#ZipCompressed#";

    /// <summary>Reads a description and mends in it what no board could be built from. Throws when the text holds no level.</summary>
    /// <param name="isDraft">Somebody still works on the level: what it has too little of stays as it is.</param>
    public static LevelConfigData Read(string text, bool isDraft = false)
    {
        if (text.StartsWith(PackedMark, StringComparison.Ordinal)) text = TextUtils.DecompressString(text.Replace(PackedMark, ""));
        var config = JsonSerializer.Deserialize<LevelConfigData>(text) ?? throw new FormatException("The text holds no level.");
        LevelConfigCheck.Mend(config, isDraft);
        return config;
    }

    public static string Write(LevelConfigData config, bool packed = false)
    {
        var text = JsonSerializer.Serialize(config);
        return packed ? PackedMark + TextUtils.CompressString(text) : text;
    }

    /// <summary>The level that stands in for one that can't be read: sweets of all colours, and one goal, so that it can be won.</summary>
    public static LevelConfigData GetDefaultLevel()
    {
        var config = new LevelConfigData();
        config.Grid.SetSize(GridConfigData.DEFAULT_SIZE, GridConfigData.DEFAULT_SIZE);
        config.Grid.FillByDefaultElement();
        config.Goals.Tasks.Add(LevelConfigCheck.GetDefaultTask());
        return config;
    }
}
