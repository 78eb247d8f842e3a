namespace Tests;

public sealed class PictureTests
{
    /// <summary>What can't be read is logged, and replaced by something that nobody overlooks.</summary>
    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1440, 2560)]
    public void The_title_view_is_drawn_without_a_stand_in(int width, int height)
    {
        using var test = new TestHost();
        Main.Start();
        test.Seconds(1);
        test.Host.Renderer.Picture(width, height);
        Assert.DoesNotContain(test.Log, static entry => entry.Kind is LogKind.Error or LogKind.Warning);
    }
}
