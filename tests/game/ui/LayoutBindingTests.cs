namespace Tests.Interface;

public sealed class LayoutBindingTests
{
    public static TheoryData<string> Layouts =>
        [.. Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "content/views"), "*.xml").Select(file => Path.GetFileNameWithoutExtension(file)!).Where(name => !name.StartsWith("part-"))];

    /// <summary>Every layout can be opened, and has everything that its class looks for.</summary>
    [Theory]
    [MemberData(nameof(Layouts))]
    public void A_layout_has_what_its_class_looks_for(string name)
    {
        using var test = new TestHost();
        Host.One<ViewTemplates>();
        test.Host.Templates.Create("Prefabs/UI/" + name);
        Assert.DoesNotContain(test.Log, entry => entry.Kind == LogKind.Error || entry.Text.StartsWith("The layout of"));
    }
}
