using System.Diagnostics;
using Loc.Bot;

namespace Benchmarks;

/// <summary>
/// How many of the game's own levels one core plays to their end in a second, with all waits and falls stepped as in the real game.
/// </summary>
static class BoardBenchmark
{
    const int Seconds = 10, EachLevel = 10;
    const string Finished = "DOTNET_TieredCompilation", Own = "DOTNET_ReadyToRun";

    /// <summary>Plays in a process that compiles all code for good at once: else the compiler would be measured.</summary>
    public static void Run()
    {
        if (Environment.GetEnvironmentVariable(Finished) != "0")
        {
            using var process =
                Process.Start(new ProcessStartInfo(Environment.ProcessPath!, "board") { Environment = { [Finished] = "0", [Own] = "0" } })!;
            process.WaitForExit();
            return;
        }
        var levels = ReadLevels();
        foreach (var level in levels) Play(level, 0);
        var (games, steps, clock) = (0, 0L, Stopwatch.StartNew());
        for (; clock.Elapsed.TotalSeconds < Seconds; games++) steps += Play(levels[games % levels.Count], games);
        Console.WriteLine($"levels per second {games / clock.Elapsed.TotalSeconds:0.0}");
        Console.WriteLine($"steps per level {steps / games}");
    }

    static List<LevelConfigData> ReadLevels()
    {
        using var host = new Host();
        return [.. new MapData().GetLocations().Where((_, i) => i % EachLevel == 0).Select(location => location.LevelData.ConfigData)];
    }

    static long Play(LevelConfigData level, int seed)
    {
        using var game = new BotGame(level, seed);
        return game.Play().Steps;
    }
}
