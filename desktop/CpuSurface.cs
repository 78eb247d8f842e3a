using Engine;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>
/// Draws into the window's own memory, for machines without a graphics card, and shows what has changed there. What the game draws is only noted at
/// first, and played when it is known where it differs from the last picture.
/// </summary>
sealed unsafe class CpuSurface(SDL_Window* window) : Surface
{
    readonly SDL_Window* window = window;
    readonly SKPictureRecorder notes = new();
    readonly Changes changes = new();
    (nint Pixels, int Width, int Height) memory;
    KeptPicture? kept;

    public override void Draw(Renderer renderer, int width, int height) =>
        renderer.Draw(notes.BeginRecording(new(0, 0, width, height), useRTree: true), changes);

    public override void Show()
    {
        // Ended in any case: the notes for the next picture would otherwise be added to these.
        using var picture = notes.EndRecording();
        var surface = SDL_GetWindowSurface(window);
        IsLost |= surface == null || TakeMemory(surface);
        // The system may have none for a while; the next picture is shown whole then.
        if (surface == null) return;
        var areas = IsLost ? [new(0, 0, memory.Width, memory.Height)] : changes.Areas;
        IsLost = false;
        if (areas.Count == 0) return;
        kept!.Play(picture, areas);
        var parts = stackalloc SDL_Rect[areas.Count];
        for (var i = 0; i < areas.Count; i++) parts[i] = new() { x = areas[i].Left, y = areas[i].Top, w = areas[i].Width, h = areas[i].Height };
        SDL_UpdateWindowSurfaceRects(window, parts, areas.Count);
    }

    public override void Dispose()
    {
        kept?.Dispose();
        notes.Dispose();
    }

    /// <summary>The system gives other memory when the window's size has changed. Then the picture has to be drawn as a whole.</summary>
    bool TakeMemory(SDL_Surface* surface)
    {
        if (memory == (surface->pixels, surface->w, surface->h)) return false;
        memory = (surface->pixels, surface->w, surface->h);
        kept?.Dispose();
        kept = new(new(surface->w, surface->h, Colours(surface->format), SKAlphaType.Premul), surface->pixels, surface->pitch);
        return true;
    }

    static SKColorType Colours(SDL_PixelFormat format) => format switch
    {
        SDL_PixelFormat.SDL_PIXELFORMAT_XBGR8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888 => SKColorType.Rgba8888,
        SDL_PixelFormat.SDL_PIXELFORMAT_XRGB2101010 or SDL_PixelFormat.SDL_PIXELFORMAT_ARGB2101010 => SKColorType.Bgra1010102,
        SDL_PixelFormat.SDL_PIXELFORMAT_RGB565 => SKColorType.Rgb565,
        _ => SKColorType.Bgra8888,
    };
}
