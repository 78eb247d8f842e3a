using System.Numerics;

namespace Tests;

public sealed class ScreenTests
{
    [Theory]
    [InlineData(720, 1280, 1152, 2048, false)]
    [InlineData(1200, 1600, 1536, 2048, true)]
    [InlineData(600, 1400, 1152, 2688, false)]
    [InlineData(300, 1400, 1152, 2688, false)]
    [InlineData(1920, 1080, 1536, 2048, true)]
    [InlineData(0, 0, 1536, 2048, true)]
    public void The_view_is_upright_in_every_window(int width, int height, float viewWidth, float viewHeight, bool isTablet)
    {
        using var test = new TestHost();
        var screen = test.Host.Screen;
        screen.Resize(width, height);
        Assert.Equal(viewWidth, screen.Size.X, 1f);
        Assert.Equal(viewHeight, screen.Size.Y, 1f);
        Assert.Equal(isTablet, screen.IsTablet);
        Assert.Equal(screen.Size, test.Host.Scene.Root.Area!.Size);
    }

    [Fact]
    public void A_letterboxed_window_finds_the_corners_of_the_world()
    {
        using var test = new TestHost();
        var screen = test.Host.Screen;
        screen.Resize(2000, 1024);
        Assert.Equal(new Vector2(-768, 1024), screen.ToWorld(new(616, 0)));
        Assert.Equal(new Vector2(1384, 1024), screen.ToWindow(new(768, -1024)));
    }
}
