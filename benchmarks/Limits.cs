using System.Diagnostics;
using System.Globalization;

namespace Benchmarks;

/// <summary>
/// What a release keeps to, measured by the benchmarks and told in one table. A busy machine misses some of it, so nothing else should run meanwhile.
/// </summary>
static class Limits
{
    static readonly (string Benchmark, string Figure, double Most)[] all =
    [
        ("frame", "frame ratio", 1.1),
        ("cascade", "cascade ratio", 1.2),
        ("start", "start ratio", 1.9),
        ("home", "home ratio", 2.1),
        ("rest", "rest % title", 6),
        ("rest", "rest % map", 6),
        ("rest", "rest % board", 6),
        ("memory", "memory after 50 levels MB", 260),
        ("rhythm", "win to move s", 12),
        ("rhythm", "long waits %", 1),
        ("rhythm", "play to move s", 2.2),
    ];

    /// <returns>How many are missed.</returns>
    public static int Check()
    {
        Display.Demand();
        var missed = 0;
        WriteRow("", "measured", "at most", "");
        foreach (var figures in all.GroupBy(static limit => limit.Benchmark))
        {
            var (lines, error) = Measure(figures.Key);
            foreach (var (_, figure, most) in figures)
            {
                var value = lines.FindLast(line => line.StartsWith(figure + " "))?[figure.Length..].Trim();
                var isKept = double.TryParse(value, CultureInfo.InvariantCulture, out var measured) && measured <= most;
                if (!isKept) missed++;
                WriteRow(figure, value ?? "-", $"{most}", isKept ? "" : value != null ? "missed" : $"not measured: {error}");
            }
        }
        Console.WriteLine(missed == 0 ? "All limits are kept." : $"{missed} of {all.Length} limits are missed.");
        return missed;
    }

    static void WriteRow(string figure, string measured, string most, string remark) =>
        Console.WriteLine($"{figure,-28}{measured,10}{most,10}   {remark}".TrimEnd());

    /// <summary>
    /// Runs a benchmark in a process of its own, since each would find the memory filled and the code warmed up by those before it.
    /// </summary>
    static (List<string> Lines, string Error) Measure(string benchmark)
    {
        using var process =
            Process.Start(new ProcessStartInfo(Environment.ProcessPath!, benchmark) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        var errors = process.StandardError.ReadToEndAsync();
        var lines = process.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.TrimEntries).ToList();
        process.WaitForExit();
        return (lines, errors.Result.Split('\n')[0]);
    }
}
