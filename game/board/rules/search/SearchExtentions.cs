using Loc.Core.GridWorks.Testing;

namespace Loc.Core.Matching;

/// <summary>Finds pieces on the stops of the fall paths, path by path from the bottom up.</summary>
public static class SearchExtentions
{
    static readonly Layer[] AllLayers = [Layer.SecondBack, Layer.Back, Layer.Match, Layer.Blocker, Layer.Fore];

    public static List<Element> FindElements(this LocationGrid grid, ReadOnlySpan<ElementType> types, Layer layer)
    {
        var found = new List<Element>();
        foreach (var point in grid.GetEnumerable(layer))
            if (grid[point] is { } element && types.Contains(element.Type) && !TestExtentions.IsInvisible(grid, point)) found.Add(element);
        return found;
    }

    public static List<Element> FindElements(this LocationGrid grid, ElementType type, Layer layer) => grid.FindElements([type], layer);

    /// <summary>The pieces of a type on every layer that the player can see, from the back to the front.</summary>
    public static List<Element> FindElements(this LocationGrid grid, ElementType type)
    {
        var found = new List<Element>();
        if (!grid.Contains(type)) return found;
        foreach (var layer in AllLayers) found.AddRange(grid.FindElements(type, layer));
        return found;
    }

    public static List<Element> FindElementsOfColor(this LocationGrid grid, int color)
    {
        var found = new List<Element>();
        foreach (var point in grid.GetEnumerable(Layer.Match))
            if (grid.GetColor(point) == color && grid[point] is { } element && !TestExtentions.IsInvisible(grid, point)) found.Add(element);
        return found;
    }

    /// <summary>The pieces of a class, or of one derived from it.</summary>
    public static List<T> FindAssembliesOfType<T>(this LocationGrid grid, Layer layer, bool includeInvisibles) where T : Element
    {
        var found = new List<T>();
        foreach (var point in grid.GetEnumerable(layer))
            if (grid[point] is T element && (includeInvisibles || !TestExtentions.IsInvisible(grid, point))) found.Add(element);
        return found;
    }

    public static List<T> FindAssembliesOfType<T>(this LocationGrid grid, bool includeInvisibles) where T : Element
    {
        var found = new List<T>();
        foreach (var layer in AllLayers) found.AddRange(grid.FindAssembliesOfType<T>(layer, includeInvisibles));
        return found;
    }
}
