using Tests.Shell;

namespace Tests;

public sealed class MakerToolsTests
{
    [Fact]
    public void Players_get_no_tools()
    {
        using var run = new GameRun();
        run.Settle();
        var before = run.Test.Host.Scene.Root.Children.Count;
        MakerTools.Start();
        run.Test.Steps();
        Assert.Equal(before, run.Test.Host.Scene.Root.Children.Count);
    }
}
