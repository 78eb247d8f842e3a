using Engine;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>
/// Draws in memory, for machines without a graphics card, and copies what has changed into the window. What the game draws is only noted at
/// first, and played when it is known where it differs from the last picture.
/// </summary>
sealed unsafe class CpuSurface(SDL_Window* window) : Surface
{
    readonly SDL_Window* window = window;
    SDL_Surface* pixels, shown;
    readonly SKPictureRecorder notes = new();
    readonly Changes changes = new();
    KeptPicture? kept;

    public override void Draw(Renderer renderer, int width, int height)
    {
        if (pixels == null || pixels->w != width || pixels->h != height)
        {
            Free();
            pixels = SDL_CreateSurface(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
            kept = new(pixels->pixels, pixels->pitch, width, height);
        }
        renderer.Draw(notes.BeginRecording(new(0, 0, width, height), useRTree: true), changes);
    }

    public override void Show()
    {
        var areas = changes.Areas;
        // Ended in any case: the notes for the next picture would otherwise be added to these.
        using (var picture = notes.EndRecording())
            if (areas.Count > 0) kept!.Play(picture, areas);
        var target = SDL_GetWindowSurface(window);
        // The system gives a new one when it has lost the old, or what the window showed.
        if (target != shown || IsLost)
        {
            shown = target;
            IsLost = false;
            SDL_BlitSurface(pixels, null, target, null);
            SDL_UpdateWindowSurface(window);
            return;
        }
        if (areas.Count == 0) return;
        var parts = stackalloc SDL_Rect[areas.Count];
        for (var i = 0; i < areas.Count; i++)
        {
            parts[i] = new() { x = areas[i].Left, y = areas[i].Top, w = areas[i].Width, h = areas[i].Height };
            SDL_BlitSurface(pixels, &parts[i], target, &parts[i]);
        }
        SDL_UpdateWindowSurfaceRects(window, parts, areas.Count);
    }

    public override void Dispose()
    {
        Free();
        notes.Dispose();
    }

    void Free()
    {
        kept?.Dispose();
        SDL_DestroySurface(pixels);
        pixels = shown = null;
    }
}
