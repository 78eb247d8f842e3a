namespace Core.UI;

/// <summary>The pictures that an item has ready, one for each kind of piece that it can stand for. The layout names them by the kinds.</summary>
public sealed class ElementTypeToImageDictionary : Dictionary<ElementType, SceneObject>
{
    const string Prefix = "elementTypesToDictionary.";

    public ElementTypeToImageDictionary(SceneObject item) => Gather(item);

    void Gather(SceneObject thing)
    {
        foreach (var child in thing.Children)
            if (!child.Name.StartsWith(Prefix, StringComparison.Ordinal)) Gather(child);
            else if (Enum.TryParse<ElementType>(child.Name[Prefix.Length..], out var type)) this[type] = child;
    }
}
