using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// The memory of the drawing library. On Linux the system's library keeps what is given back, apart for each thread, in the hope of the same
/// need again: with pictures of all sizes half of it lies idle.
/// </summary>
static partial class Heap
{
    const int OwnMapping = -3, MostArenas = -8;

    /// <summary>From so many bytes on, memory goes back to the system at once.</summary>
    const int Large = 128 << 10;

    public static void KeepSmall()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            SetOption(OwnMapping, Large);
            SetOption(MostArenas, 2);
        }
        catch (EntryPointNotFoundException)
        {
            // Some systems have another library, which doesn't keep so much.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
