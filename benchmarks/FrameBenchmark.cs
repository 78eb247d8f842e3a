using System.Diagnostics;
using SkiaSharp;

namespace Benchmarks;

/// <summary>
/// The engine's whole step with drawing, against a bare loop that draws the same pictures with Skia directly: 100 pieces that turn, 200
/// flying particles and 30 interface objects.
/// </summary>
static class FrameBenchmark
{
    const int Width = 720, Height = 1280, Pieces = 100, Particles = 200, Parts = 30, Rounds = 15, FramesOfRound = 60;

    public static void Run()
    {
        using var host = new Host(1);
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        host.Screen.Resize(Width, Height);
        Build(Host.One<Content>());
        var bare = new BareLoop(Host.One<Content>(), surface.Canvas);
        void Draw() => host.Renderer.Draw(surface.Canvas);

        var (engine, skia) = (new List<double>(), new List<double>());
        for (var round = 0; round < Rounds; round++)
        {
            skia.Add(Time(bare.Draw));
            engine.Add(Time(() => host.Step(Draw)));
        }
        Console.WriteLine($"frame {Middle(engine):0.00} ms, bare loop {Middle(skia):0.00} ms");
        Console.WriteLine($"frame ratio {Middle(engine) / Middle(skia):0.00}");
    }

    static void Build(Content content)
    {
        var board = new SceneObject("Board");
        for (var i = 0; i < Pieces; i++)
        {
            var piece = new SceneObject("Piece", board) { Position = PlaceOf(i) };
            piece.Add<Sprite>().Picture = content.Picture($"pieces/piece-{i % 7}");
            piece.TurnTo(360, 2).Eased(Ease.Linear).Repeat();
        }
        var fountain = new SceneObject("Fountain") { Position = new(0, -600) };
        fountain.Add(
            new Emitter
            {
                Picture = content.Picture("pieces/piece-0"), Order = 1, Rate = Particles, Loops = true, Life = 1,
                Size = 40, SizeAtEnd = 1, Speed = 900, Direction = (60, 120),
            }).Play();
        var canvas = new SceneObject("Canvas");
        canvas.Lay().Fill();
        canvas.Add<Canvas>().Order = 2;
        for (var i = 0; i < Parts; i++)
        {
            var part = new SceneObject("Part", canvas);
            part.Lay().Size = new(100);
            part.Area!.AnchoredPosition = PartPlace(i);
            part.Add<Sprite>().Picture = content.Picture("interface/icon-settings");
        }
    }

    static Vector2 PlaceOf(int piece) => new((piece % 10 - 4.5f) * 110, (piece / 10 - 4.5f) * 110);

    static Vector2 PartPlace(int part) => new((part % 10 - 4.5f) * 110, 700 + part / 10 * 110);

    static double Time(Action draw)
    {
        var clock = Stopwatch.StartNew();
        for (var i = 0; i < FramesOfRound; i++) draw();
        return clock.Elapsed.TotalMilliseconds / FramesOfRound;
    }

    static double Middle(List<double> times) => times.Order().ElementAt(times.Count / 2);

    /// <summary>Knows all places and sizes beforehand, and does nothing but draw.</summary>
    sealed class BareLoop
    {
        const float Scale = Height / 2048f;

        readonly SKCanvas canvas;
        readonly SKPaint paint = new();
        readonly SKImage[] pieces;
        readonly SKImage part, dot;
        readonly Random random = new(1);
        int frame;

        public BareLoop(Content content, SKCanvas canvas)
        {
            this.canvas = canvas;
            var size = (int)MathF.Ceiling(160 * Scale);
            pieces = [.. Enumerable.Range(0, 7).Select(i => content.Picture($"pieces/piece-{i}").Image(size, size))];
            part = content.Picture("interface/icon-settings").Image((int)(100 * Scale) + 1, (int)(100 * Scale) + 1);
            dot = content.Picture("pieces/piece-0").Image((int)(40 * Scale), (int)(40 * Scale));
        }

        public void Draw()
        {
            frame++;
            canvas.ResetMatrix();
            canvas.Clear(SKColors.Black);
            for (var i = 0; i < Pieces; i++)
            {
                var place = PlaceOf(i);
                var shift = SKMatrix.CreateTranslation(Width / 2 + place.X * Scale, Height / 2 - place.Y * Scale);
                canvas.SetMatrix(SKMatrix.CreateRotationDegrees(-3 * frame).PostConcat(shift));
                canvas.DrawImage(pieces[i % 7], -pieces[0].Width / 2f, -pieces[0].Height / 2f, new SKSamplingOptions(SKFilterMode.Linear), paint);
            }
            canvas.ResetMatrix();
            for (var i = 0; i < Particles; i++) canvas.DrawImage(dot, random.Next(Width), random.Next(Height), SKSamplingOptions.Default, paint);
            for (var i = 0; i < Parts; i++)
            {
                var place = PartPlace(i);
                canvas.DrawImage(part, (int)(Width / 2 + (place.X - 50) * Scale), (int)(Height / 2 - (place.Y + 50) * Scale),
                    SKSamplingOptions.Default, paint);
            }
        }
    }
}
