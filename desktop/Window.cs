using Engine;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The window that the game is seen in: upright, resizable, and at first as large as the screen comfortably shows.</summary>
sealed unsafe class Window : IDisposable
{
    const float Shape = 9f / 16;
    const int FullHeight = 1280;
    const int SmallestHeight = 480;

    /// <summary>The share of the screen's free height that a new window takes at most.</summary>
    const float Share = .92f;

    readonly Surface surface;
    SDL_Window* window;

    readonly string title;

    /// <summary>Where it goes back to when it no longer fills the screen.</summary>
    WindowPlace place;

    /// <param name="last">Where the player left it, if there was an earlier run.</param>
    public Window(string title, Drawing drawing, WindowPlace? last)
    {
        this.title = title;
        place = last?.OnScreen() ?? default;
        surface = Open(title, drawing);
        SDL_SetWindowMinimumSize(window, (int)(SmallestHeight * Shape), SmallestHeight);
    }

    /// <summary>Where it should be the next time.</summary>
    public WindowPlace Place => place with { IsMaximised = Is(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) };

    /// <summary>Megabytes; null without a graphics card, or where it doesn't tell.</summary>
    public int? GraphicsMemory => (surface as GpuSurface)?.Memory;

    /// <summary>What draws the pictures, for the log.</summary>
    public string Painter => surface is GpuSurface gpu ? gpu.Driver : "no graphics card";

    /// <summary>Pixels for each unit in which the system tells places in the window.</summary>
    public float Density => SDL_GetWindowPixelDensity(window);

    public (int Width, int Height) Pixels
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return (width, height);
        }
    }

    public SKImage Icon
    {
        set
        {
            using var bitmap = SKBitmap.FromImage(value);
            var surface =
                SDL_CreateSurfaceFrom(bitmap.Width, bitmap.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, bitmap.GetPixels(), bitmap.RowBytes);
            SDL_SetWindowIcon(window, surface);
            SDL_DestroySurface(surface);
        }
    }

    /// <summary>While the player writes, the system may show a keyboard or a choice of letters.</summary>
    public bool IsWriting
    {
        set
        {
            if (value) SDL_StartTextInput(window);
            else SDL_StopTextInput(window);
        }
    }

    public void Draw(Renderer renderer)
    {
        var (width, height) = Pixels;
        surface.Draw(renderer, width, height);
    }

    /// <summary>The next picture is shown whole, even where nothing has changed.</summary>
    public void Refresh() => surface.IsLost = true;

    public void ShowPicture() => surface.Show();

    public void Appear() => SDL_ShowWindow(window);

    /// <summary>Brings it back from being minimised.</summary>
    public void Restore() => SDL_RestoreWindow(window);

    /// <summary>Remembers where the player has put it. One that fills the screen or is minimised has been put nowhere.</summary>
    public void NotePlace()
    {
        if (place.IsFull || Is(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_MINIMIZED)) return;
        int x, y, width, height;
        SDL_GetWindowPosition(window, &x, &y);
        SDL_GetWindowSize(window, &width, &height);
        place = new(x, y, width, height, false, false);
    }

    /// <summary>The system may fill the screen, or end that, without being asked by <see cref="SwitchFullScreen"/>.</summary>
    public void NoteFullScreen(bool isFull) => place = place with { IsFull = isFull };

    public void SwitchFullScreen()
    {
        place = Place with { IsFull = !place.IsFull };
        SDL_SetWindowFullscreen(window, place.IsFull);
    }

    /// <summary>Asks for the player with these words, until <see cref="StopCalling"/>.</summary>
    public void Call(string words)
    {
        SDL_SetWindowTitle(window, words);
        SDL_FlashWindow(window, SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);
    }

    public void StopCalling()
    {
        SDL_SetWindowTitle(window, title);
        SDL_FlashWindow(window, SDL_FlashOperation.SDL_FLASH_CANCEL);
    }

    public void Dispose()
    {
        surface.Dispose();
        SDL_DestroyWindow(window);
    }

    bool Is(SDL_WindowFlags any) => (SDL_GetWindowFlags(window) & any) != 0;

    Surface Open(string title, Drawing drawing)
    {
        if (drawing == Drawing.Gpu || drawing == Drawing.Best && GpuSurface.IsLikely)
        {
            GpuSurface.Prepare();
            if (Create(title, SDL_WindowFlags.SDL_WINDOW_OPENGL))
            {
                if (GpuSurface.Create(window) is { } gpu)
                {
                    if (drawing == Drawing.Gpu || !gpu.IsImitation) return gpu;
                    gpu.Dispose();
                }
                SDL_DestroyWindow(window);
            }
        }
        // Else the picture would make a detour over the same imitation. On a Mac there is no other way.
        if (!OperatingSystem.IsMacOS()) SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        return Create(title, 0) ? new CpuSurface(window) : throw new PlatformNotSupportedException($"No window can be opened: {SDL_GetError()}");
    }

    bool Create(string title, SDL_WindowFlags flags)
    {
        var (width, height) = place.Width > 0 ? (place.Width, place.Height) : FirstSize();
        if (place.IsMaximised) flags |= SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;
        if (place.IsFull) flags |= SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;
        window = SDL_CreateWindow(title, width, height,
            flags | SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (window != null && place.Width > 0) SDL_SetWindowPosition(window, place.X, place.Y);
        return window != null;
    }

    static (int Width, int Height) FirstSize()
    {
        var display = SDL_GetPrimaryDisplay();
        // On fine screens the system wants everything larger.
        var height = (int)(FullHeight * Math.Max(1, SDL_GetDisplayContentScale(display)));
        SDL_Rect free;
        if (SDL_GetDisplayUsableBounds(display, &free)) height = Math.Min(height, (int)(free.h * Share));
        return ((int)(height * Shape), height);
    }
}
