using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Draws in memory, for machines without a graphics card, and copies the picture into the window.</summary>
sealed unsafe class CpuSurface(SDL_Window* window) : Surface
{
    readonly SDL_Window* window = window;
    SKSurface? surface;
    SDL_Surface* pixels;

    public override SKCanvas Begin(int width, int height)
    {
        if (surface == null || pixels->w != width || pixels->h != height)
        {
            Free();
            surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
            using var map = surface.PeekPixels();
            pixels = SDL_CreateSurfaceFrom(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888, map.GetPixels(), map.RowBytes);
        }
        return surface.Canvas;
    }

    public override void Show()
    {
        SDL_BlitSurface(pixels, null, SDL_GetWindowSurface(window), null);
        SDL_UpdateWindowSurface(window);
    }

    public override void Dispose() => Free();

    void Free()
    {
        SDL_DestroySurface(pixels);
        surface?.Dispose();
        surface = null;
        pixels = null;
    }
}
