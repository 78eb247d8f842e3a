using Engine;
using SkiaSharp;

namespace Tests;

public class SystemFontsTests
{
    [Fact]
    public void The_drawing_library_does_without_the_fonts_of_the_system()
    {
        // Another test may be having them looked through just now.
        _ = SKTypeface.Default;
        SystemFonts.Ignore();
        using var paint = new SKPaint();
        Assert.True(SKTypeface.Default.IsEmpty);
    }
}
