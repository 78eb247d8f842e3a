using System.Text.RegularExpressions;
using ContentBuilder.Levels;

namespace LevelTool;

/// <summary>A level as it lies in the project, with its number and what the game reads out of it.</summary>
sealed class LevelFile
{
    const int LevelsOfPlace = 96;

    readonly string path;

    public int Number { get; }
    public int Place => (Number - 1) / LevelsOfPlace + 1;
    public string Idea { get; }
    public LevelConfigData Config { get; private set; } = null!;

    /// <summary>How many of 100 average players should win at the first try.</summary>
    public int Target => 100 - Config.Difficulty;

    /// <summary>What the game had to mend when it read the level.</summary>
    public List<string> Complaints { get; } = [];

    LevelFile(string path)
    {
        (this.path, Number) = (path, int.Parse(Path.GetFileNameWithoutExtension(path)));
        Idea = File.ReadLines(path).First();
        Read();
    }

    public static List<LevelFile> ReadAll(string folder, Predicate<int> isWanted) =>
        [.. Directory.GetFiles(folder, "*.txt").Order(AlphanumericComparer.Instance)
            .Where(path => isWanted(int.Parse(Path.GetFileNameWithoutExtension(path))))
            .Select(path => new LevelFile(path))];

    public void SetMoves(int moves) => Set("moves", $"{moves}");

    public void SetStars(int one, int three) => Set("stars", $"{one} {three}");

    void Set(string key, string value)
    {
        File.WriteAllText(path, Regex.Replace(File.ReadAllText(path), $"^({key} +).*$", $"${{1}}{value}", RegexOptions.Multiline));
        Read();
    }

    void Read()
    {
        using var host = new Host();
        Complaints.Clear();
        host.Logged += entry => Complaints.Add(entry.Text);
        Config = LevelConfigText.Read(LevelText.Read(path).ToJsonString());
        // The game would do so when it first asks, which may be in many games at once.
        Config.SpawnTypes.TryMargeWithDefaultList();
    }
}
