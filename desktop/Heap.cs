using System.Runtime.InteropServices;
using Core.UI.Manager;

namespace Desktop;

/// <summary>
/// The memory of the drawing library. On Linux the system's library keeps what is given back, apart for each thread, in the hope of the same
/// need again: with pictures of all sizes half of it lies idle.
/// </summary>
static partial class Heap
{
    const int OwnMapping = -3, MostArenas = -8;

    /// <summary>From so many bytes on, memory goes back to the system at once. Figures that move take a little less, thirty times a second.</summary>
    const int Large = 512 << 10;

    public static void KeepSmall() => Ask(static () =>
    {
        SetOption(OwnMapping, Large);
        SetOption(MostArenas, 2);
    });

    /// <summary>
    /// Whenever a view has gone for another, the system gets back what was kept. That takes longer than a frame, but the doors are shut.
    /// </summary>
    public static void GiveBackBehindDoors() => UIManager.ScreenManager.ScreenChanged += static _ =>
    {
        if (UIManager.loadingScreen != null) Ask(static () => Trim(0));
    };

    static void Ask(Action request)
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            request();
        }
        catch (EntryPointNotFoundException)
        {
            // Some systems have another library, which doesn't keep so much.
        }
    }

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint left);

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
