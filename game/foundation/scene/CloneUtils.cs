namespace Core;

/// <summary>Copies the rows and tiles that layouts hold as templates.</summary>
public static class CloneUtils
{
    /// <summary>A copy with its component of this type, or null and a line in the log when there is no template.</summary>
    public static T? Clone<T>(Template? template, SceneObject? parent = null) where T : Component, new()
    {
        if (template.Exists()) return Binder.Attach<T>(template.Copy(parent));
        Log.Error("Prefab is null");
        return null;
    }

    /// <summary>As many copies, named by their place in the list.</summary>
    public static List<T> Clone<T>(Template? template, SceneObject? parent, int count) where T : Component, new()
    {
        var made = new List<T>(count);
        for (var i = 0; i < count; i++)
        {
            if (Clone<T>(template, parent) is not { } copy) continue;
            copy.Object.Name = $"Item [{i}]";
            made.Add(copy);
        }
        return made;
    }
}
