using SDL;
using static SDL.SDL3;

namespace Benchmarks;

/// <summary>Shows an empty window: what the start of the game is measured against.</summary>
static unsafe class WindowBenchmark
{
    public static void Run()
    {
        SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        var window = SDL_CreateWindow("Empty"u8, 720, 1280, 0);
        SDL_GetWindowSurface(window);
        SDL_UpdateWindowSurface(window);
        Console.WriteLine(StartBenchmark.Sign);
        SDL_Quit();
    }
}
