using System.Diagnostics;
using SkiaSharp;

namespace Benchmarks;

/// <summary>The map is flung from its lower end over many of its parts, which have never been seen before.</summary>
static class MapBenchmark
{
    const int Width = 720, Height = 1280, Rounds = 5, Frames = 600;

    /// <summary>Units a second: two views.</summary>
    const float Speed = 4096;

    public static void Run()
    {
        var rounds = Enumerable.Range(0, Rounds + 1).Select(static _ => Scroll()).Skip(1).ToList();
        // All rounds show the same, and other programs can only lengthen a frame: the shortest of each is nearest to the truth.
        var frames = Enumerable.Range(0, Frames).Select(frame => rounds.Min(round => round[frame])).Order().ToList();
        Console.WriteLine(
            $"map frame ms: mean {frames.Average():0.0}, one in a hundred over {frames[Frames * 99 / 100]:0.0}, worst {frames[^1]:0.0}");
        Console.WriteLine($"map frames late {frames.Count(static frame => frame > 1000 * Clock.Step)} of {Frames}");
    }

    static double[] Scroll()
    {
        using var host = new Host(seed: 1);
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        host.Screen.Resize(Width, Height);
        void Draw() => host.Renderer.Draw(surface.Canvas);
        Main.Start();
        App.Models.ResolverGDPR.OnAcceptPPHandler();
        while (UIManager.loadingScreen != null || UIManager.ScreenManager.CurrentScreen == null) host.Step();
        UIManager.ChangeScreen<LevelMapLoaderScreen>()!.Initialize(new());
        while (UIManager.loadingScreen != null) host.Step(Draw);
        var scroll = UIManager.ScreenManager.CurrentScreen!.Object.FindBelow<ScrollView>()!;
        var way = scroll.Object.Children[0].Lay().Size.Y - scroll.Object.Lay().Size.Y;
        var times = new double[Frames];
        for (var frame = 0; frame < Frames; frame++)
        {
            scroll.NormalizedPosition += Speed * Clock.Step / way;
            var clock = Stopwatch.StartNew();
            host.Step(Draw);
            times[frame] = clock.Elapsed.TotalMilliseconds;
            // As in the game, where other threads use the time until the next frame.
            Thread.Sleep(Math.Max(0, (int)(1000 * Clock.Step - times[frame])));
        }
        return times;
    }
}
