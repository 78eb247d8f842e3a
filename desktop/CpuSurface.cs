using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>
/// Draws in memory, for machines without a graphics card, and copies the picture into the window. All cores draw together: what the game
/// draws is only noted at first, and then each of them plays it into a strip of its own.
/// </summary>
sealed unsafe class CpuSurface(SDL_Window* window) : Surface
{
    const int Strips = 8;

    readonly SDL_Window* window = window;
    readonly SKPictureRecorder notes = new();
    readonly SKSurface?[] strips = new SKSurface?[Strips];
    SDL_Surface* pixels;

    public override SKCanvas Begin(int width, int height)
    {
        if (pixels == null || pixels->w != width || pixels->h != height) Resize(width, height);
        return notes.BeginRecording(new(0, 0, width, height));
    }

    public override void Show()
    {
        using (var picture = notes.EndRecording())
            Parallel.ForEach(strips, strip => strip?.Canvas.DrawPicture(picture));
        SDL_BlitSurface(pixels, null, SDL_GetWindowSurface(window), null);
        SDL_UpdateWindowSurface(window);
    }

    public override void Dispose()
    {
        Free();
        notes.Dispose();
    }

    void Resize(int width, int height)
    {
        Free();
        pixels = SDL_CreateSurface(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
        var strip = (height + Strips - 1) / Strips;
        for (int i = 0, top = 0; top < height; i++, top += strip)
        {
            var form = new SKImageInfo(width, Math.Min(strip, height - top), SKColorType.Bgra8888, SKAlphaType.Premul);
            strips[i] = SKSurface.Create(form, pixels->pixels + top * pixels->pitch, pixels->pitch);
            strips[i]!.Canvas.Translate(0, -top);
        }
    }

    void Free()
    {
        foreach (var strip in strips) strip?.Dispose();
        Array.Clear(strips);
        SDL_DestroySurface(pixels);
        pixels = null;
    }
}
