using System.Diagnostics;
using Loc.Commands.Builders;
using SkiaSharp;

namespace Benchmarks;

/// <summary>
/// Four combinations of bombs that go off at once on a full board, against a bare loop that draws the same pictures. Every round is a new
/// level, in which no effect has been seen yet. Both take turns: who drew a picture after the other would find all its images in the
/// processor's own memory.
/// </summary>
static class CascadeBenchmark
{
    const int Width = 720, Height = 1280, Size = 9, Rounds = 6, Frames = 150, FramesBefore = 60;

    static readonly (ElementType, Point, ElementType, Point, Func<GyperExplosionCommand>)[] Combinations =
    [
        (ElementType.AreaBomb, new(1, 7), ElementType.AreaBomb, new(2, 7), () => new AreaAreaExplosionCommand()),
        (ElementType.RowBomb, new(6, 6), ElementType.AreaBomb, new(7, 6), () => new DirectedAreaExplosionCommand()),
        (ElementType.RowBomb, new(1, 2), ElementType.ColumnBomb, new(2, 2), () => new DirectedDirectedExplosionCommand()),
        (ElementType.FlyBomb, new(6, 1), ElementType.AreaBomb, new(7, 1), () => new AreaFlyExplosionCommand()),
    ];

    public static void Run()
    {
        Play(isBare: false);
        var (engine, bare) = (new List<Frame[]>(), new List<Frame[]>());
        for (var round = 0; round < Rounds; round++)
        {
            engine.Add(Play(isBare: false));
            bare.Add(Play(isBare: true));
        }
        var (whole, least) = (Shortest(engine), Shortest(bare));
        Console.WriteLine($"worst frame ms {whole.Max():0.0}");
        Console.WriteLine($"mean frame ms {whole.Average():0.00}, bare loop {least.Average():0.00}");
        Console.WriteLine($"cascade ratio {whole.Average() / least.Average():0.00}");
        Console.WriteLine($"collections of the second generation {engine.Sum(round => round.Sum(frame => frame.Collections))}");
    }

    /// <summary>All rounds show the same, and other programs can only lengthen a frame: the shortest of each is nearest to the truth.</summary>
    static List<double> Shortest(List<Frame[]> rounds) => [.. Enumerable.Range(0, Frames).Select(i => rounds.Min(round => round[i].Time))];

    static Frame[] Play(bool isBare)
    {
        using var host = new Host(seed: 1);
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        host.Screen.Resize(Width, Height);
        void Draw() => host.Renderer.Draw(surface.Canvas);
        // A level makes its effects ready when it is going to be seen.
        host.Step(Draw);
        Build(host);
        for (var i = 0; i < FramesBefore; i++) host.Step(Draw);
        foreach (var (_, first, _, second, combine) in Combinations)
        {
            var command = combine();
            command.Initialize(App.Location!.Grid[first]!, App.Location.Grid[second]!);
            App.Location.Queue.ExecuteSimultaniously(command, StepQueuePriority.Automatch);
        }
        var frames = new Frame[Frames];
        for (var i = 0; i < Frames; i++)
        {
            var collections = GC.CollectionCount(2);
            var time = isBare ? DrawBare(host, surface.Canvas) : Time(() => host.Step(Draw));
            frames[i] = new(time, GC.CollectionCount(2) - collections);
            // As in the game, where other threads use the time until the next frame.
            Thread.Sleep(Math.Max(0, (int)(1000 * Clock.Step - time)));
        }
        return frames;
    }

    static void Build(Host host)
    {
        var level = new LevelConfigData();
        level.SetSize(Size, Size);
        level.Goals.Moves = 25;
        level.Goals.Tasks.Add(new() { Element = ElementType.SuperBomb, Count = 1 });
        foreach (var (one, first, other, second, _) in Combinations)
        {
            Put(one, first);
            Put(other, second);
        }
        var sky = new SceneObject("Sky").Add<Sprite>();
        (sky.Name, sky.Size, sky.Mode, sky.Order) = ("places/ground-1-1", host.Screen.Size, SpriteMode.Cover, -100);
        using var steps = new BuildLocCommand(new() { LevelData = new DBLevelData(null) { ConfigData = level } }, simulation: true).Execute();
        while (steps.MoveNext()) host.Step();

        void Put(ElementType type, Point point) =>
            level.Grid[point.X, Size - 1 - point.Y].SetLayerData(Layer.Match, new() { Element = type, Color = (byte)(point.X % 3) });
    }

    /// <summary>Draws all that the frame shows, without those who know what that is.</summary>
    static double DrawBare(Host host, SKCanvas canvas)
    {
        using var notes = new SKPictureRecorder();
        host.Step(() => host.Renderer.Draw(notes.BeginRecording(new(0, 0, Width, Height))));
        using var pictures = notes.EndRecording();
        return Time(() => canvas.DrawPicture(pictures));
    }

    static double Time(Action work)
    {
        var clock = Stopwatch.StartNew();
        work();
        return clock.Elapsed.TotalMilliseconds;
    }

    readonly record struct Frame(double Time, int Collections);
}
