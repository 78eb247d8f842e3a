namespace Core;

/// <summary>Makes scene objects from the game's templates.</summary>
public static class SpawnUtils
{
    /// <summary>A copy of the template in its parent's local space, or null and a line in the log when there is no such template.</summary>
    public static SceneObject? Create(string path, SceneObject? parent = null)
    {
        var templates = Host.Current.Templates;
        if (templates.Has(path)) return templates.Create(path, parent);
        Log.Error("Prefab is null. Path: " + path);
        return null;
    }

    public static T? Create<T>(string path, SceneObject? parent = null) where T : class => Create(path, parent)?.Get<T>();

    /// <summary>As many copies, named by their place in the list.</summary>
    public static List<T> Create<T>(string path, SceneObject? parent, int count) where T : class
    {
        var made = new List<T>(count);
        for (var i = 0; i < count; i++)
        {
            if (Create(path, parent) is not { } copy) continue;
            copy.Name = $"Item [{i}]";
            if (copy.Get<T>() is { } item) made.Add(item);
        }
        return made;
    }
}
