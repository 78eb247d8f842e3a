using System.Reflection;
using Benchmarks;

// Without a command all that a release keeps to is measured. Each class whose name ends in "Benchmark" is a command: FrameBenchmark is "frame". What
// stands behind the command goes to it, if it wants that.
const string Ending = "Benchmark";
var benchmarks = Assembly.GetExecutingAssembly().GetTypes()
    .Where(type => type.Name.EndsWith(Ending))
    .ToDictionary(type => type.Name[..^Ending.Length].ToLowerInvariant(), type => type.GetMethod("Run")!);
try
{
    if (args.Length == 0) return Limits.Check();
    if (benchmarks.TryGetValue(args[0], out var run))
        run.Invoke(null, BindingFlags.DoNotWrapExceptions, null, run.GetParameters().Length == 0 ? null : [args[1..]], null);
    else Console.WriteLine($"Name one of: {string.Join(", ", benchmarks.Keys.Order())}");
    return Environment.ExitCode;
}
catch (PlatformNotSupportedException exception)
{
    Console.Error.WriteLine(exception.Message);
    return 1;
}
