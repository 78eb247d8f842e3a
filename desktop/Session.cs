using System.Runtime.InteropServices;
using Core;
using Engine;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>One run of the program: the game, its window, and the beat that both keep.</summary>
sealed unsafe class Session : IDisposable
{
    const string Name = "QuorraBizzle";
    const string FolderVariable = "QUORRA_BIZZLE_DATA";

    readonly Host host = new();
    readonly Window window;
    readonly PosixSignalRegistration termination;
    Speaker? speaker;
    bool hasFocus, isPaused, isOver;

    public Session(string[] arguments)
    {
        host.Logged += Print;
        SDL_SetAppMetadata(AppConfig.GameName, BuildConfig.Version, Name);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new InvalidOperationException($"There is no display: {SDL_GetError()}");
        window = new(AppConfig.GameName, arguments.Contains("--cpu") ? Drawing.Cpu : arguments.Contains("--gpu") ? Drawing.Gpu : Drawing.Best);
        var computer = new Computer();
        host.Provide<Device>(computer);
        termination = PosixSignalRegistration.Create(PosixSignal.SIGTERM, signal =>
        {
            signal.Cancel = true;
            computer.Quit();
        });
        Main.Start(DataFolder.Of(Name, FolderVariable));
        new SceneObject("Greeting").Add<Greeting>();
    }

    public void Run()
    {
        host.Step(Draw);
        window.Appear();
        window.ShowPicture();
        Log.Info($"The first picture is shown, drawn with {window.Painter}.");
        speaker = new(Host.One<Mixer>());
        host.Pause(false);
        SetFocus(true);
        var pace = new Pace(Now);
        while (!isOver)
        {
            if (pace.Wait(Now) is > 0 and var seconds) SDL_DelayNS((ulong)(seconds * 1e9));
            ReadEvents();
            if (isPaused)
            {
                SDL_WaitEvent(null);
                pace.Restart(Now);
                continue;
            }
            for (var steps = pace.Due(Now); steps > 1; steps--) host.Step();
            host.Step(Draw);
            window.ShowPicture();
        }
    }

    public void Dispose()
    {
        speaker?.Dispose();
        host.Dispose();
        termination.Dispose();
        window.Dispose();
        SDL_Quit();
    }

    static double Now => SDL_GetTicksNS() / 1e9;

    void Draw()
    {
        var canvas = window.BeginPicture();
        canvas.Clear(SKColors.Black);
        host.Scene.Find<Greeting>()!.Draw(canvas, window.Pixels.Width, window.Pixels.Height);
    }

    void ReadEvents()
    {
        SDL_Event happened;
        while (SDL_PollEvent(&happened))
            switch (happened.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT:
                    isOver = true;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                    SetFocus(false);
                    SetPaused(true);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
                    SetPaused(false);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                    SetFocus(true);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    SetFocus(false);
                    break;
            }
    }

    /// <summary>The system may tell the same thing twice; the game hears of it once.</summary>
    void SetFocus(bool focused)
    {
        if (hasFocus == focused) return;
        hasFocus = focused;
        host.Focus(focused);
    }

    void SetPaused(bool paused)
    {
        if (isPaused == paused) return;
        isPaused = paused;
        speaker!.IsPaused = paused;
        host.Pause(paused);
    }

    static void Print(LogEntry entry)
    {
        Console.WriteLine($"{entry.Kind}: {entry.Text}");
        if (entry.Stack.Length > 0) Console.WriteLine(entry.Stack);
    }
}
