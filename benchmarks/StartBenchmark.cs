using System.Diagnostics;

namespace Benchmarks;

/// <summary>How long the player waits for the first picture, against an empty window. Both need a display.</summary>
static unsafe class StartBenchmark
{
    const int Rounds = 9;
    public const string Sign = "first picture";

    public static void Run() => Compare("start", Directory.CreateTempSubdirectory().FullName, Sign);

    /// <param name="data">The player's folder, which is deleted in the end.</param>
    /// <param name="signs">Stand in the lines that the game has logged when it has come so far.</param>
    public static void Compare(string name, string data, params string[] signs)
    {
        Display.Demand();
        var (game, window) = (new List<double>(), new List<double>());
        for (var round = 0; round < Rounds; round++)
        {
            game.Add(Wait("QuorraBizzle", "", data, signs));
            window.Add(Wait("benchmarks", "window", data, Sign));
        }
        Directory.Delete(data, true);
        Console.WriteLine($"\"{string.Join("\" and \"", signs)}\" after {Middle(game):0.00} s, an empty window after {Middle(window):0.00} s");
        Console.WriteLine($"{name} ratio {Middle(game) / Middle(window):0.00}");
    }

    static double Wait(string program, string argument, string data, params string[] signs)
    {
        var file = Path.Combine(AppContext.BaseDirectory, program + (OperatingSystem.IsWindows() ? ".exe" : ""));
        var clock = Stopwatch.StartNew();
        using var process = Process.Start(new ProcessStartInfo(file, argument)
        {
            Environment = { ["QUORRA_BIZZLE_DATA"] = data },
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        var missing = signs.ToList();
        while (process.StandardOutput.ReadLine() is { } line)
        {
            missing.RemoveAll(line.Contains);
            if (missing.Count > 0) continue;
            var seconds = clock.Elapsed.TotalSeconds;
            process.Kill();
            process.WaitForExit();
            return seconds;
        }
        throw new InvalidOperationException($"{program} showed nothing: {process.StandardError.ReadToEnd()}");
    }

    static double Middle(List<double> values) => values.Order().ElementAt(values.Count / 2);
}
