using Loc.Bot;

namespace Benchmarks;

/// <summary>Plays random levels to their end, 2,000 unless told otherwise, and names those that broke the game.</summary>
static class SoakBenchmark
{
    public static void Run(string[] args)
    {
        var levels = args is [var count, ..] ? int.Parse(count) : 2000;
        var faults = 0;
        Parallel.For(0, levels, number =>
        {
            if (Soak.Play(number) is not { } fault) return;
            Interlocked.Increment(ref faults);
            Console.WriteLine($"level {number}: {fault}");
        });
        Console.WriteLine($"levels {levels}, faults {faults}");
        Environment.ExitCode = faults > 0 ? 1 : 0;
    }
}
