namespace Benchmarks;

/// <summary>How long a player who comes back waits for a title view that answers clicks, against an empty window. Both need a display.</summary>
static class HomeBenchmark
{
    public static void Run()
    {
        var data = Directory.CreateTempSubdirectory().FullName;
        PlayBefore(data);
        StartBenchmark.Compare("home", data, "HomeScreen is open", StartBenchmark.Sign);
    }

    /// <summary>Leaves behind what a player has after the first visit.</summary>
    static void PlayBefore(string data)
    {
        const int Steps = 300;
        using var host = new Host();
        Main.Start(data);
        App.Models.ResolverGDPR.OnAcceptPPHandler();
        for (var step = 0; step < Steps; step++) host.Step();
    }
}
