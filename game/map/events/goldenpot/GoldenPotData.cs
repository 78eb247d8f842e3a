namespace Gameplay.GoldenPot;

/// <summary>The pot that the game ships with, and the file that keeps what it holds.</summary>
public static class GoldenPotData
{
    const string fileName = "goldenPotData.dat";

    /// <summary>Counts while the server says nothing about the pot.</summary>
    public static GoldenPotGameEventModel GoldenPotGameEventModel { get; } = new()
    {
        Enabled = true,
        EventLevelBegin = 15,
        minValue = 7000,
        maxValue = 14000,
        rewards = [new("simple", 60, 20, 300), new("tips", 60, 20, 200)],
    };

    static string dataKey => BuildConfig.Instance["files", "pot"];

    public static void SaveProgress(GoldenPotGameEventProgress eventProgress) => EventFiles.Write(fileName, eventProgress, dataKey);

    /// <summary>An empty pot when there is no file that can be read.</summary>
    public static GoldenPotGameEventProgress LoadProgress() => EventFiles.Read<GoldenPotGameEventProgress>(fileName, dataKey) ?? new();
}
