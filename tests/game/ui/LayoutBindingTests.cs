namespace Tests.Interface;

public sealed class LayoutBindingTests
{
    public static TheoryData<string> Layouts =>
    [
        .. Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "content/views"), "*.xml")
            .Select(file => Path.GetFileNameWithoutExtension(file)!).Where(name => !name.StartsWith("part-")),
    ];

    static readonly Dictionary<string, Type> classes = typeof(ViewTemplates).Assembly.GetTypes()
        .Where(static type => type is { IsAbstract: false, IsGenericType: false } && type.IsSubclassOf(typeof(Component)))
        .ToDictionary(static type => type.Name);

    /// <summary>Every layout can be opened, finds its class, and has everything that this looks for.</summary>
    [Theory]
    [MemberData(nameof(Layouts))]
    public void A_layout_has_what_its_class_looks_for(string name)
    {
        using var test = new TestHost();
        Host.One<ViewTemplates>();
        var view = test.Host.Templates.Create("Prefabs/UI/" + name);
        if (classes.TryGetValue(name, out var type)) Assert.Contains(view.Components, type.IsInstanceOfType);
        Assert.DoesNotContain(test.Log, entry => entry.Kind == LogKind.Error || entry.Text.StartsWith("The layout of"));
        Assert.All(view.AllBelow<Control>(inactive: true).Select(static control => control.Sound).Where(static sound => !string.IsNullOrEmpty(sound)),
            static sound => Assert.True(Host.One<Content>().Exists($"sounds/{sound!.Replace('.', '/')}"), sound));
        Assert.Empty(view.AllBelow<Label>(inactive: true).Where(IsOutOfReach).Select(static label => label.Object.Name));
    }

    /// <summary>The words belong to a button, but a click on them does nothing.</summary>
    static bool IsOutOfReach(Label label) =>
        label.Object.FindAbove<Button>() is { } button
            && !button.Object.AllBelow<Shield>(inactive: true).Append(button).Any(shield => shield.Covers(label.Object.Lay().WorldMiddle));
}
