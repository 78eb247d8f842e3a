using SDL;
using static SDL.SDL3;

namespace Benchmarks;

/// <summary>What some benchmarks open windows on.</summary>
static class Display
{
    /// <exception cref="PlatformNotSupportedException">There is none.</exception>
    public static void Demand()
    {
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new PlatformNotSupportedException("This needs a display; xvfb-run makes one.");
        SDL_Quit();
    }
}
