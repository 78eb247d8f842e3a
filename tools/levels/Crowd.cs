using System.Collections.Concurrent;
using Loc.Bot;

namespace LevelTool;

/// <summary>Many players of one level, side by side.</summary>
sealed class Crowd(LevelConfigData level, Order order)
{
    /// <summary>What went wrong, each fault once, with the seed of a game that shows it.</summary>
    public ConcurrentDictionary<string, int> Faults { get; } = [];

    /// <summary>The results in the order of their seeds. A game that broke off has none.</summary>
    public List<T> Play<T>(int games, Func<BotGame, T> play)
    {
        var results = new (bool IsWhole, T Result)[games];
        Parallel.For(0, games, new() { MaxDegreeOfParallelism = order.Cores }, number =>
        {
            var seed = order.Seed * 1_000_003 + number;
            try
            {
                using var game = new BotGame(level, seed, order.Skill, entry => Note(entry, seed));
                results[number] = (true, play(game));
            }
            catch (Exception exception) when (exception is TimeoutException or InvalidOperationException)
            {
                Faults.TryAdd(exception.Message, seed);
            }
        });
        return [.. results.Where(static result => result.IsWhole).Select(static result => result.Result)];
    }

    /// <summary>Pictures and sounds are always missing here, and nobody misses them.</summary>
    void Note(LogEntry entry, int seed)
    {
        if (entry.Kind != LogKind.Info && !entry.Text.StartsWith("Content ")) Faults.TryAdd(entry.Text.Split('\n')[0], seed);
    }
}
