using Engine;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Draws with OpenGL, straight into the window.</summary>
sealed unsafe class GpuSurface : Surface
{
    const uint Rgba8 = 0x8058;
    const uint RendererName = 0x1F01, DedicatedMemory = 0x9047;

    /// <summary>Parts of the names of drivers that only imitate a graphics card.</summary>
    static readonly string[] Imitations = ["llvmpipe", "softpipe", "swiftshader", "software", "gdi generic"];

    /// <summary>Where Linux shows that there is a graphics card.</summary>
    static readonly string[] Cards = ["/dev/dri", "/dev/nvidia0", "/dev/dxg"];

    readonly SDL_Window* window;
    readonly SDL_GLContextState* state;
    readonly GRContext context;
    GRBackendRenderTarget? target;
    SKSurface? surface;

    GpuSurface(SDL_Window* window, SDL_GLContextState* state, GRContext context)
    {
        this.window = window;
        this.state = state;
        this.context = context;
        SDL_GL_SetSwapInterval(1);
    }

    /// <summary>The name of the driver that draws.</summary>
    public string Driver { get; } = System.Runtime.InteropServices.Marshal.PtrToStringUTF8(
        (nint)((delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString"))(RendererName)) ?? "";

    /// <summary>Megabytes of the card's own memory, as far as its driver tells.</summary>
    public int? Memory
    {
        get
        {
            var kilobytes = 0;
            ((delegate* unmanaged<uint, int*, void>)SDL_GL_GetProcAddress("glGetIntegerv"))(DedicatedMemory, &kilobytes);
            return kilobytes > 0 ? kilobytes >> 10 : null;
        }
    }

    /// <summary>The driver only imitates a graphics card, which is slower than drawing without one.</summary>
    public bool IsImitation => Imitations.Any(name => Driver.Contains(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Asking the driver takes half a second where it has to imitate a card, so a look at the machine comes first.</summary>
    public static bool IsLikely => !OperatingSystem.IsLinux() || Cards.Any(Path.Exists);

    /// <summary>To be called before the window is made.</summary>
    public static void Prepare()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        if (!OperatingSystem.IsMacOS()) return;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
    }

    /// <summary>Null when the machine has no OpenGL that can be drawn with.</summary>
    public static GpuSurface? Create(SDL_Window* window)
    {
        var state = SDL_GL_CreateContext(window);
        if (state == null) return null;
        using var gl = GRGlInterface.Create();
        if (gl != null && GRContext.CreateGl(gl) is { } context) return new(window, state, context);
        SDL_GL_DestroyContext(state);
        return null;
    }

    /// <summary>All of it each time: the card doesn't keep the last picture.</summary>
    public override void Draw(Renderer renderer, int width, int height)
    {
        if (surface == null || target!.Width != width || target.Height != height)
        {
            surface?.Dispose();
            target?.Dispose();
            target = new(width, height, 0, 8, new(0, Rgba8));
            surface = SKSurface.Create(context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        }
        renderer.Draw(surface.Canvas);
    }

    public override void Show()
    {
        context.Flush();
        SDL_GL_SwapWindow(window);
    }

    public override void Dispose()
    {
        surface?.Dispose();
        target?.Dispose();
        context.Dispose();
        SDL_GL_DestroyContext(state);
    }
}
