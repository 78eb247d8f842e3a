using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>
/// While the player drags the window or its border, some systems don't let the program go on. Who watches events as they arise still hears when
/// a picture is due.
/// </summary>
sealed unsafe class DragWatch : IDisposable
{
    readonly Action draw;
    readonly GCHandle self;

    public DragWatch(Action draw)
    {
        this.draw = draw;
        self = GCHandle.Alloc(this);
        SDL_AddEventWatch(&Notice, GCHandle.ToIntPtr(self));
    }

    public void Dispose()
    {
        SDL_RemoveEventWatch(&Notice, GCHandle.ToIntPtr(self));
        self.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool Notice(nint watch, SDL_Event* happened)
    {
        // At other times the program hears of it in its own turn.
        var isDragged = happened->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && happened->window.data1 != 0;
        if (isDragged) ((DragWatch)GCHandle.FromIntPtr(watch).Target!).draw();
        return true;
    }
}
