using System.Diagnostics;
using Desktop;

namespace Benchmarks;

/// <summary>
/// How much of a core the program takes while nobody touches it, drawn by the processor in the window that it opens first. It looks long enough
/// for figures to act and to rest. It needs a display.
/// </summary>
static class RestBenchmark
{
    const float Settle = 8, Look = 30;
    const int Level = 20;

    public static void Run()
    {
        Environment.SetEnvironmentVariable("QUORRA_BIZZLE_DATA", Directory.CreateTempSubdirectory().FullName);
        using var session = new Session(["--cpu"]);
        new SceneObject("Watch").Add<Watch>();
        session.Run();
    }

    sealed class Watch : Component
    {
        protected override void OnStart() => Run(GoThrough());

        static IEnumerator<Wait> GoThrough()
        {
            App.Models.ResolverGDPR.OnAcceptPPHandler();
            while (UIManager.loadingScreen != null) yield return Wait.Step;
            UIManager.DialogManager.CloseAll();
            yield return Wait.For(Measure("title"));
            UIManager.ChangeScreen<LevelMapLoaderScreen>()!.Initialize(new());
            while (UIManager.loadingScreen != null) yield return Wait.Step;
            yield return Wait.RealSeconds(2);
            UIManager.DialogManager.CloseAll();
            yield return Wait.For(Measure("map"));
            App.Controllers.Locations.Play(App.Models.Map.GetLocations()[Level - 1]);
            while (App.Location is not { State: LocState.Play }) yield return Wait.Step;
            yield return Wait.For(Measure("board"));
            Host.One<Device>().Quit();
        }

        static IEnumerator<Wait> Measure(string place)
        {
            yield return Wait.RealSeconds(Settle);
            var (clock, before) = (Stopwatch.StartNew(), Used);
            yield return Wait.RealSeconds(Look);
            Console.WriteLine($"rest % {place} {100 * (Used - before) / clock.Elapsed:0}");
        }

        static TimeSpan Used => Process.GetCurrentProcess().TotalProcessorTime;
    }
}
