using Engine;
using SkiaSharp;

namespace Tests;

public class ChangesTests
{
    [Theory]
    [InlineData(100, 200)]
    [InlineData(200, 100)]
    public void A_window_of_another_size_has_changed_everywhere(int before, int after)
    {
        using var test = new TestHost();
        var changes = new Changes();
        Draw(before);
        Draw(after);
        Assert.Equal([new SKRectI(0, 0, after, after)], changes.Areas);
        Draw(after);
        Assert.Empty(changes.Areas);

        void Draw(int size)
        {
            using var surface = SKSurface.Create(new SKImageInfo(size, size));
            test.Host.Screen.Resize(size, size);
            test.Host.Renderer.Draw(surface.Canvas, changes);
        }
    }
}
