namespace Tests;

public sealed class MakerToolsTests
{
    public static TheoryData<string> Layouts =>
    [
        .. typeof(MakerTools).Assembly.GetTypes().Select(type => type.Name)
            .Where(name => File.Exists(Path.Combine(AppContext.BaseDirectory, $"content/views/{name}.xml"))),
    ];

    [Fact]
    public void Players_get_no_tools()
    {
        using var run = new MakerRun(build: "");
        run.Strike("`");
        Assert.Null(DebugTools.Model);
        Assert.Null(run.Test.Host.Scene.Find("DebugTools"));
    }

    [Theory]
    [MemberData(nameof(Layouts))]
    public void A_layout_has_what_its_class_looks_for(string name)
    {
        using var run = new MakerRun();
        run.Test.Host.Templates.Create(name);
        Assert.DoesNotContain(run.Test.Log, entry => entry.Kind == LogKind.Error || entry.Text.StartsWith("The layout of"));
    }
}
