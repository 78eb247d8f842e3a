using System.Diagnostics;
using Loc.Bot;
using Loc.Models.Config;

namespace Benchmarks;

/// <summary>How many levels one core plays to their end in a second, with all waits and falls stepped as in the real game.</summary>
static class BoardBenchmark
{
    const int Seconds = 10;

    public static void Run()
    {
        Play(0);
        var (levels, steps, clock) = (0, 0L, Stopwatch.StartNew());
        for (; clock.Elapsed.TotalSeconds < Seconds; levels++) steps += Play(levels);
        Console.WriteLine($"levels per second {levels / clock.Elapsed.TotalSeconds:0.0}");
        Console.WriteLine($"steps per level {steps / levels}");
    }

    static long Play(int seed)
    {
        using var game = new BotGame(PlainLevel(), seed);
        return game.Play().Steps;
    }

    static LevelConfigData PlainLevel()
    {
        var level = new LevelConfigData();
        level.SetSize(9, 8);
        level.Goals.Moves = 25;
        for (byte color = 0; color < 3; color++) level.Goals.Tasks.Add(new() { Color = color, Count = 40 });
        return level;
    }
}
