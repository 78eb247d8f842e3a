using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// The fonts of the player's system, which the game never uses. The drawing library gives every paint one all the same, and looks through all of
/// them for that, which can take longer than the rest of the start.
/// </summary>
public static class SystemFonts
{
    /// <summary>Makes the library take an empty one instead. It offers no way to say so, hence this way past its doors.</summary>
    public static void Ignore()
    {
        Default(null) = SKTypeface.Empty;
        IsDefaultKnown(null) = true;
    }

    [UnsafeAccessor(UnsafeAccessorKind.StaticField, Name = "defaultTypeface")]
    static extern ref SKTypeface Default(SKTypeface? owner);

    [UnsafeAccessor(UnsafeAccessorKind.StaticField, Name = "defaultTypefaceInitialized")]
    static extern ref bool IsDefaultKnown(SKTypeface? owner);
}
