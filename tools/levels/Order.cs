using System.Globalization;
using Loc.Bot;

namespace LevelTool;

/// <summary>What the tool was asked to do.</summary>
sealed class Order
{
    public const string Help = """
        check [LEVELS]   plays levels and tells what is wrong with them
        tune [LEVELS]    sets moves and star scores, so that as many players win as the level wants
        waits [LEVELS]   measures how long the board holds the player between two swaps
        sheet [LEVELS]   draws all boards, a picture for each place

        LEVELS are numbers and ranges, like 5,97-192; without them all are taken.
        --games N        games for each level: 200, 600 to tune, and 60 for waits
        --skill NAME     Dreamer, Player (levels are tuned to it) or Expert
        --seed N         another seed gives other games, the same one the same
        --cores N        how many cores to use; all, if not told otherwise
        --out PATH       the folder for the sheets

        Levels play twice as fast when the tool was built for release: dotnet run -c Release --project tools/levels
        """;

    static readonly string[] commands = ["check", "tune", "waits", "sheet"];

    public string Command { get; private init; } = "";
    List<Range> Levels { get; set; } = [1..int.MaxValue];
    public int? Games { get; private set; }
    public BotSkill Skill { get; private set; } = BotSkill.Player;
    public int Seed { get; private set; } = 1;
    public int Cores { get; private set; } = Environment.ProcessorCount;
    public string Out { get; private set; } = "sheets";

    /// <exception cref="FormatException">Tells what it didn't understand.</exception>
    public static Order Read(string[] words)
    {
        if (words.Length == 0 || !commands.Contains(words[0])) throw new FormatException("Say what to do.");
        var order = new Order { Command = words[0] };
        for (var i = 1; i < words.Length; i++)
            if (!words[i].StartsWith("--")) order.Levels = [.. words[i].Split(',').Select(ReadRange)];
            else if (i + 1 < words.Length) order.Set(words[i], words[++i]);
            else throw new FormatException($"Something is missing behind {words[i]}.");
        return order;
    }

    public bool Includes(int level) => Levels.Exists(range => level >= range.Start.Value && level <= range.End.Value);

    void Set(string name, string value)
    {
        switch (name)
        {
            case "--games": Games = Number(value); break;
            case "--skill": Skill = typeof(BotSkill).GetProperty(value)?.GetValue(null) as BotSkill
                ?? throw new FormatException($"Nobody plays like {value}."); break;
            case "--seed": Seed = Number(value); break;
            case "--cores": Cores = Math.Max(1, Number(value)); break;
            case "--out": Out = value; break;
            default: throw new FormatException($"There is no {name}.");
        }
    }

    static Range ReadRange(string text) => text.Split('-') is [var first, var last] ? Number(first)..Number(last) : Number(text)..Number(text);

    static int Number(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new FormatException($"{text} is no number.");
}
