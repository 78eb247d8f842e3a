using System.Diagnostics;
using System.Globalization;
using System.Runtime.CompilerServices;
using Engine;

namespace Tests;

/// <summary>Kills a process that writes all the time, and looks at what it left behind.</summary>
public sealed class PowerCutTests : IDisposable
{
    const string Order = "WRITE_ALL_THE_TIME_TO";
    const int Cuts = 12;
    const int Size = 100_000;

    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    string FilePath => Path.Combine(folder, "state");

    [Fact]
    public void After_a_power_cut_the_last_state_or_the_next_is_there_and_whole()
    {
        using var test = new TestHost();
        var chance = new Random();
        for (var cut = 0; cut < Cuts; cut++)
        {
            var written = WriteUntilKilled(chance.NextDouble() * 30);
            var state = SafeFile.Read(FilePath, content => content)!;
            Assert.Equal(Size, state.Length);
            Assert.Single(state.Distinct());
            Assert.Contains(state[0], (byte[])[(byte)written, (byte)(written + 1)]);
        }
        Assert.Empty(test.Log);
    }

    public void Dispose() => Directory.Delete(folder, true);

    /// <summary>Returns the number of the last state that was reported as written.</summary>
    int WriteUntilKilled(double milliseconds)
    {
        using var writer =
            Process.Start(new ProcessStartInfo(Environment.ProcessPath!) { Environment = { [Order] = FilePath }, RedirectStandardOutput = true })!;
        var last = writer.StandardOutput.ReadLine();
        Thread.Sleep(TimeSpan.FromMilliseconds(milliseconds));
        writer.Kill();
        while (writer.StandardOutput.ReadLine() is { Length: > 0 } line) last = line;
        return int.Parse(last!, CultureInfo.InvariantCulture);
    }

    /// <summary>This program is its own writer when it is started with the order to write.</summary>
    [ModuleInitializer]
    internal static void WriteAllTheTime()
    {
        if (Environment.GetEnvironmentVariable(Order) is not { } path) return;
        var content = new byte[Size];
        for (var number = 1; ; number++)
        {
            Array.Fill(content, (byte)number);
            SafeFile.Write(path, content);
            Console.WriteLine($"{number:000000000}");
        }
    }
}
