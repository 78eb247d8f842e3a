namespace Core.UI;

/// <summary>
/// The pictures that a thing has ready, one for each value that it can stand for. The layout names them by the values: "list.Value".
/// </summary>
public class ImageDictionary<T> : Dictionary<T, SceneObject> where T : struct, Enum
{
    public ImageDictionary(SceneObject thing, string list) => Gather(thing, list + ".");

    /// <summary>Switches all others off.</summary>
    public void ShowOnly(T shown)
    {
        foreach (var (value, picture) in this) picture.IsOn = EqualityComparer<T>.Default.Equals(value, shown);
    }

    void Gather(SceneObject thing, string prefix)
    {
        foreach (var child in thing.Children)
            if (!child.Name.StartsWith(prefix, StringComparison.Ordinal)) Gather(child, prefix);
            else if (Enum.TryParse<T>(child.Name[prefix.Length..], out var value)) this[value] = child;
    }
}
