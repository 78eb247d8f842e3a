using System.Diagnostics;

namespace Benchmarks;

/// <summary>How many steps a second a scene of 600 objects with 100 running tweens makes, and how much memory an idle step takes.</summary>
static class StepBenchmark
{
    const int Objects = 600, Moving = 100, Rounds = 7, StepsOfRound = 40_000;

    public static void Run()
    {
        using var host = new Host(1);
        var things = Enumerable.Range(0, Objects).Select(Make).ToList();
        Steps(host, StepsOfRound);
        Console.WriteLine($"bytes per step {Bytes(host)}");
        foreach (var (i, thing) in things.Take(Moving).Index()) Move(thing, i);
        Steps(host, StepsOfRound);
        Console.WriteLine(
            $"steps per second {Enumerable.Range(0, Rounds).Select(_ => StepsOfRound / Steps(host, StepsOfRound)).Order().ElementAt(Rounds / 2):0}");
        Console.WriteLine($"bytes per step with tweens {Bytes(host)}");
    }

    static SceneObject Make(int number)
    {
        var thing = new SceneObject("Thing") { Position = new(number % 25 * 40, number / 25 * 40) };
        thing.Add<Sprite>();
        thing.Add<Busy>();
        return thing;
    }

    /// <summary>Moves, scales, turns and fades, all without end.</summary>
    static void Move(SceneObject thing, int number)
    {
        var tween = (number % 4) switch
        {
            0 => thing.MoveTo(new Vector2(500, 500), 1),
            1 => thing.ScaleTo(2, 1),
            2 => thing.TurnTo(90, 1),
            _ => thing.Get<Sprite>()!.FadeTo(0, 1),
        };
        tween.Repeat(backAndForth: true);
    }

    static double Steps(Host host, int count)
    {
        var clock = Stopwatch.StartNew();
        for (var i = 0; i < count; i++) host.Step();
        return clock.Elapsed.TotalSeconds;
    }

    static long Bytes(Host host)
    {
        const int Count = 10_000;
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Count; i++) host.Step();
        return (GC.GetAllocatedBytesForCurrentThread() - before) / Count;
    }

    /// <summary>Takes part in every step, as most things in a game do.</summary>
    sealed class Busy : Component
    {
        int updates;

        protected override void OnUpdate() => updates++;
    }
}
