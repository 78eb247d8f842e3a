namespace Core.UI;

/// <summary>The pictures of an item, one for each kind of piece that it can stand for.</summary>
public sealed class ElementTypeToImageDictionary(SceneObject item) : ImageDictionary<ElementType>(item, "elementTypesToDictionary");
