using System.Reflection;

// Each class whose name ends in "Benchmark" is a command: FrameBenchmark is "frame". What stands behind the command goes to it, if it wants that.
const string Ending = "Benchmark";
var benchmarks = Assembly.GetExecutingAssembly().GetTypes()
    .Where(type => type.Name.EndsWith(Ending))
    .ToDictionary(type => type.Name[..^Ending.Length].ToLowerInvariant(), type => type.GetMethod("Run")!);
if (args is [var name, ..] && benchmarks.TryGetValue(name, out var run))
    run.Invoke(null, BindingFlags.DoNotWrapExceptions, null, run.GetParameters().Length == 0 ? null : [args[1..]], null);
else Console.WriteLine($"Name one of: {string.Join(", ", benchmarks.Keys.Order())}");
