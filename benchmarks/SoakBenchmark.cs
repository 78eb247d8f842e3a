using Loc.Bot;

namespace Benchmarks;

/// <summary>Plays 2,000 random levels to their end and names those that broke the game.</summary>
static class SoakBenchmark
{
    const int Levels = 2000;

    public static void Run()
    {
        var faults = 0;
        Parallel.For(0, Levels, number =>
        {
            if (Soak.Play(number) is not { } fault) return;
            Interlocked.Increment(ref faults);
            Console.WriteLine($"level {number}: {fault}");
        });
        Console.WriteLine($"levels {Levels}, faults {faults}");
    }
}
