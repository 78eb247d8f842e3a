namespace Engine;

/// <summary>Finding components and objects: on the object itself, below it and above it, in the tree's order.</summary>
public sealed partial class SceneObject
{
    /// <summary>The first component of this type on the object itself, or null.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    /// <summary>The first component of this type here, which is added when there is none.</summary>
    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The first component of this type here or below; objects that are off count only when asked for.</summary>
    public T? FindBelow<T>(bool inactive = false) where T : class
    {
        if (!inactive && !IsActive) return null;
        if (Get<T>() is { } here) return here;
        foreach (var child in children)
            if (child.FindBelow<T>(inactive) is { } found) return found;
        return null;
    }

    /// <summary>The first component of this type here or on a parent.</summary>
    public T? FindAbove<T>() where T : class
    {
        for (var up = this; up != null; up = up.Parent)
            if (up.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>All components of this type here and below, gathered before the first is handed out.</summary>
    public List<T> AllBelow<T>(bool inactive = false) where T : class
    {
        var found = new List<T>();
        Gather(found, inactive);
        return found;
    }

    /// <summary>The object at a path of names below this one, active or not, or null.</summary>
    public SceneObject? Child(string path)
    {
        var at = this;
        foreach (var name in path.Split('/'))
            if ((at = at.children.Find(child => child.Name == name)) == null) return null;
        return at;
    }

    void Gather<T>(List<T> found, bool inactive) where T : class
    {
        if (!inactive && !IsActive) return;
        foreach (var component in components)
            if (component is T one) found.Add(one);
        foreach (var child in children) child.Gather(found, inactive);
    }
}
