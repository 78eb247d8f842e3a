namespace Loc.View;

/// <summary>The level's decorations: elements that stand in no slot of the grid.</summary>
public sealed class DecorGrid
{
    public List<Element> Elements { get; } = [];

    public void Add(Element element) => Elements.Add(element);

    public void Remove(Element element) => Elements.Remove(element);

    public bool Contains(Element element) => Elements.Contains(element);

    public List<T> FindAssembliesOfType<T>() where T : Element => [.. Elements.OfType<T>()];
}
