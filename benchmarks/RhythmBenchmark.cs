using Loc.Bot;

namespace Benchmarks;

/// <summary>
/// How long the game lets a player wait who plays levels 1 to 30 by clicks. All times are counted in steps of the host, so they are the same on
/// every machine. Behind the number of levels another run of chance can be asked for: a run has fewer than ten long waits, so only several runs
/// together tell whether there are more of them than before.
/// </summary>
static class RhythmBenchmark
{
    const int Levels = 30, LongWait = 6;

    public static void Run(string[] args)
    {
        var levels = args.Length > 0 ? int.Parse(args[0]) : Levels;
        using var host = new Host(seed: args.Length > 1 ? int.Parse(args[1]) : 1);
        host.Logged += static entry =>
        {
            if (entry.Kind is LogKind.Error or LogKind.Exception) Console.WriteLine($"{entry.Kind}: {entry.Text}");
        };
        Main.Start();
        App.Models.ResolverGDPR.OnAcceptPPHandler();
        App.Controllers.Locations.Play(App.Models.Map.GetLocations()[0]);

        var (toMove, playToMove, waits) = (new List<float>(), new List<float>(), new List<float>());
        double? won = null, began = null, swapped = null;
        var player = new Clicker(host);
        player.Pressed += button =>
        {
            if (button.Object.Name is "playButton" or "retryButton") began = host.Clock.RealTime;
        };
        player.Swapped += () =>
        {
            Note(toMove, ref won);
            Note(playToMove, ref began);
            Note(waits, ref swapped);
            swapped = host.Clock.RealTime;
        };
        while (App.Models.MapProgressManager.MaxDoneLevel < levels || won != null && toMove.Count < levels - 1)
        {
            player.Step();
            if (App.Location is not { } level) continue;
            if (won == null && (level.State == LocState.CompletedMode || level.State != LocState.Assign && level.Model.Goals.Progress >= 1))
                won = host.Clock.RealTime;
            if (level.State != LocState.Play) swapped = null;
        }
        Console.WriteLine($"win to move s {toMove.Average():f1}");
        Console.WriteLine($"long waits % {100f * waits.Count(static wait => wait > LongWait) / waits.Count:f1}");
        Console.WriteLine($"play to move s {playToMove.Average():f1}");

        void Note(List<float> list, ref double? since)
        {
            if (since is { } time) list.Add((float)(host.Clock.RealTime - time));
            since = null;
        }
    }
}
