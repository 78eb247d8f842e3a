using Desktop;
using Loc.Bot;
using SkiaSharp;

namespace Benchmarks;

/// <summary>How much memory the program holds while levels are played one after the other by clicks, with their pictures and sounds.</summary>
static class MemoryBenchmark
{
    const int Width = 720, Height = 1280, Levels = 50, Every = 10;

    /// <summary>Steps for each that is drawn: what a player sees stays for longer.</summary>
    const int Pace = 6;

    public static void Run()
    {
        Heap.KeepSmall();
        using var host = new Host(seed: 1);
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        host.Screen.Resize(Width, Height);
        Main.Start();
        Heap.GiveBackBehindDoors();
        App.Models.ResolverGDPR.OnAcceptPPHandler();
        App.Controllers.Locations.Play(App.Models.Map.GetLocations()[0]);
        var player = new Clicker(host);
        var sound = new float[SoundClip.Rate / Clock.StepsPerSecond * SoundClip.Channels];
        for (var told = 0; told < Levels;)
        {
            player.Step();
            Host.One<Mixer>().Render(sound);
            if (host.Clock.Steps % Pace == 0) host.Renderer.Draw(surface.Canvas);
            if (App.Models.MapProgressManager.MaxDoneLevel < told + Every) continue;
            told += Every;
            Console.WriteLine($"memory after {told} levels MB {Environment.WorkingSet >> 20}");
        }
    }
}
