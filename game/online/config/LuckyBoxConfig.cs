namespace Orvane;

/// <summary>What can be won in the Lucky Box, and how often it may be played. It is stored as it came from the server.</summary>
public sealed class LuckyBoxConfig
{
    const string ConfigFile = "config.json";

    public required bool enabled { get; init; }

    /// <summary>The highest completed level from which on the box stands on the map.</summary>
    public int levelBegin { get; init; }

    /// <summary>The highest completed level from which on the first game, which is free, is offered.</summary>
    public int tutorialLevel { get; init; }

    public int attemptsPerDay { get; init; }

    /// <summary>Minutes from one game to the next.</summary>
    public int delayPerAttempt { get; init; }

    /// <summary>The prizes: at least nine, so that every box holds one, and no two alike.</summary>
    public List<Item> items { get; init; } = [];

    /// <summary>A configuration that switches the box off needs to say nothing else.</summary>
    bool IsPossible => !enabled ||
        items is { Count: > 0 } && items.TrueForAll(static item => item is { count: > 0, chance: >= 0 })
            && int.Min(attemptsPerDay, delayPerAttempt) >= 0;

    /// <summary>Null when the text holds no game that could be played.</summary>
    public static LuckyBoxConfig? ParseConfig(string json) => Json.Read<LuckyBoxConfig>(json) is { IsPossible: true } config ? config : null;

    public static LuckyBoxConfig? ParseDict(Dictionary<string, object?> dictionary) => ParseConfig(Json.Write(dictionary));

    /// <summary>What the game ships with.</summary>
    public static LuckyBoxConfig LocalConfig() =>
        ParseConfigData.Parse(Host.One<Content>().Text(ConfigFile) ?? "")?.LuckyBoxConfig ?? new() { enabled = false };

    /// <param name="type">"wand", "bomb" and "music" are the boosters, everything else is diamonds.</param>
    /// <param name="chance">The weight among all prizes.</param>
    /// <param name="tWin">The prize of the first game.</param>
    public sealed record Item(string type, int count, double chance, bool? tWin = null);
}
