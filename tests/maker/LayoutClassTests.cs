using System.Reflection;

namespace Tests;

public sealed class LayoutClassTests
{
    /// <summary>Only BugIndicator is a mere picture.</summary>
    [Fact]
    public void Every_layout_has_a_class()
    {
        var classes = ((Assembly[])[typeof(App).Assembly, typeof(Redactor.MainRedactor).Assembly])
            .SelectMany(assembly => assembly.GetTypes()).Where(type => type.IsSubclassOf(typeof(Component))).Select(type => type.Name).ToHashSet();
        var layouts = Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "content/views"), "*.xml")
            .Select(file => Path.GetFileNameWithoutExtension(file)!);
        Assert.Equal(["BugIndicator"], layouts.Where(name => !name.StartsWith("part-") && !classes.Contains(name)).Order(StringComparer.Ordinal));
    }
}
