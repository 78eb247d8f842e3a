using Loc.Bot;

namespace Benchmarks;

/// <summary>
/// Plays random levels to their end, 2,000 unless told otherwise, and names those that broke the game. "soak 500 wander" lets a hand without sense
/// loose on the whole game instead, with its dialogs and the map, and names the runs that could not be played on. A number behind that begins there.
/// </summary>
static class SoakBenchmark
{
    public static void Run(string[] args)
    {
        var (runs, first) = (args.Length > 0 ? int.Parse(args[0]) : 2000, args.Length > 2 ? int.Parse(args[2]) : 0);
        Func<int, string?> play = args.ElementAtOrDefault(1) == "wander" ? Wander.Play : Soak.Play;
        var faults = 0;
        Parallel.For(first, first + runs, new ParallelOptions { MaxDegreeOfParallelism = 3 }, number =>
        {
            if (play(number) is not { } fault) return;
            Interlocked.Increment(ref faults);
            Console.WriteLine($"run {number}: {fault}");
        });
        Console.WriteLine($"runs {runs}, faults {faults}");
        Environment.ExitCode = faults > 0 ? 1 : 0;
    }
}
