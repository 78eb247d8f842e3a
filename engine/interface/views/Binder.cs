namespace Engine;

/// <summary>Fills the <see cref="BindAttribute"/> fields of components from the objects below them.</summary>
public static class Binder
{
    /// <summary>The component of this type on the object. One that is attached now has its references bound before its creation hook runs.</summary>
    public static T Attach<T>(SceneObject thing) where T : Component, new() => thing.Get<T>() ?? (T)Attach(typeof(T), thing);

    /// <summary>Attaches a component of this class and binds its references.</summary>
    internal static Component Attach(Type type, SceneObject thing)
    {
        var made = (Component)Activator.CreateInstance(type, nonPublic: true)!;
        made.Object = thing;
        foreach (var reference in Reference.Of(type)) Bind(made, reference);
        return thing.Add(made);
    }

    static void Bind(Component owner, Reference reference)
    {
        if (reference.IsList)
        {
            var members = new List<object>();
            while (Find(owner, reference, $"{reference.Name}.{members.Count}") is { } next) members.Add(next);
            if (members.Count == 0 && !reference.IsOptional) Report(owner, $"{reference.Name}.0");
            reference.Set(owner, members);
        }
        else if (Find(owner, reference, reference.Name) is { } found) reference.Set(owner, found);
        else if (!reference.IsOptional)
        {
            Report(owner, reference.Name);
            if (Substitute(owner, reference) is { } substitute) reference.Set(owner, substitute);
        }
    }

    /// <summary>The element of that name: the object itself, or what it carries of the wanted type.</summary>
    static object? Find(Component owner, Reference reference, string name)
    {
        if (FindBelow(owner.Object, name) is not { } thing) return null;
        if (reference.Type == typeof(SceneObject)) return thing;
        if (reference.Type == typeof(Area)) return thing.Lay();
        foreach (var component in thing.Components)
            if (reference.Type.IsInstanceOfType(component)) return component;
        return CanAttach(reference.Type) ? Attach(reference.Type, thing) : null;
    }

    /// <summary>What a layout shows is written in the layout; everything else can be attached to its elements.</summary>
    static bool CanAttach(Type type) => !type.IsAbstract && typeof(Component).IsAssignableFrom(type) && !typeof(Drawable).IsAssignableFrom(type);

    /// <summary>The nearest one below; of several equally near ones the first.</summary>
    static SceneObject? FindBelow(SceneObject thing, string name)
    {
        var level = new List<SceneObject> { thing };
        while (level.Count > 0)
        {
            var next = new List<SceneObject>();
            foreach (var parent in level)
                foreach (var child in parent.Children)
                {
                    if (child.Name == name) return child;
                    next.Add(child);
                }
            level = next;
        }
        return null;
    }

    /// <summary>An empty thing that takes the place of a missing one, so that the view still works as far as it goes.</summary>
    static object? Substitute(Component owner, Reference reference)
    {
        var thing = new SceneObject(reference.Name, owner.Object);
        if (reference.Type == typeof(SceneObject)) return thing;
        if (reference.Type == typeof(Area)) return thing.Lay();
        return reference.Type.IsAbstract ? null : thing.Add((Component)Activator.CreateInstance(reference.Type, nonPublic: true)!);
    }

    static void Report(Component owner, string name) => Log.Warning($"The layout of {owner.GetType().Name} has no {name}.");
}
