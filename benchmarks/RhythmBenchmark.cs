using Loc.Bot;

namespace Benchmarks;

/// <summary>
/// How long the game lets a player wait who plays levels 1 to 30 by clicks. All times are counted in steps of the host, so they are the same on
/// every machine. A player has fewer than ten long waits on the way, so only several together tell whether there are more of them than before.
/// </summary>
sealed class RhythmBenchmark
{
    const int Levels = 30, Players = 8, LongWait = 6;

    readonly List<float> toMove = [], playToMove = [], waits = [];

    /// <param name="args">The number of levels to play.</param>
    public static void Run(string[] args)
    {
        var levels = args.Length > 0 ? int.Parse(args[0]) : Levels;
        var players = Enumerable.Range(1, Players).AsParallel().Select(seed => new RhythmBenchmark(levels, seed)).ToList();
        List<float> All(Func<RhythmBenchmark, List<float>> kind) => [.. players.SelectMany(kind)];
        var waits = All(static player => player.waits);
        Console.WriteLine($"win to move s {All(static player => player.toMove).Average():f1}");
        Console.WriteLine($"long waits % {100f * waits.Count(static wait => wait > LongWait) / waits.Count:f1}");
        Console.WriteLine($"play to move s {All(static player => player.playToMove).Average():f1}");
    }

    RhythmBenchmark(int levels, int seed)
    {
        using var host = new Host(seed);
        host.Logged += static entry =>
        {
            if (entry.Kind is LogKind.Error or LogKind.Exception) Console.WriteLine($"{entry.Kind}: {entry.Text}");
        };
        Main.Start();
        App.Models.ResolverGDPR.OnAcceptPPHandler();
        App.Controllers.Locations.Play(App.Models.Map.GetLocations()[0]);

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

        void Note(List<float> list, ref double? since)
        {
            if (since is { } time) list.Add((float)(host.Clock.RealTime - time));
            since = null;
        }
    }
}
