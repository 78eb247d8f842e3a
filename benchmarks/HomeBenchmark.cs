namespace Benchmarks;

/// <summary>How long a player who comes back waits for a title view that answers clicks, against an empty window. Both need a display.</summary>
static class HomeBenchmark
{
    public static void Run()
    {
        var data = Directory.CreateTempSubdirectory().FullName;
        File.WriteAllText(Path.Combine(data, "settings.json"), """{"Data.ppAcepted":"i:1","PRIVACY_wasCheckedForGDPRRegion":"i:1","Data.PRIVACY_isUserInsideGDPRRegion":"i:0"}""");
        StartBenchmark.Compare("home", "HomeScreen is open", data);
    }
}
