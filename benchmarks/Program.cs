using Benchmarks;

var benchmarks = new Dictionary<string, Action>
{
    ["board"] = BoardBenchmark.Run,
    ["start"] = StartBenchmark.Run,
    ["window"] = StartBenchmark.ShowWindow,
    ["soak"] = () => SoakBenchmark.Run(args[1..]),
};
if (args is [var name, ..] && benchmarks.TryGetValue(name, out var run)) run();
else Console.WriteLine($"Name one of: {string.Join(", ", benchmarks.Keys)}");
