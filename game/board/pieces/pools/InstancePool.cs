namespace Loc.Core.SpawnWorks;

/// <summary>The copies of one template. A copy is free while it is inactive; none is ever given up.</summary>
public sealed class InstancePool
{
    readonly string path;
    readonly SceneObject container;
    readonly List<SceneObject> objects = [];

    public InstancePool(SceneObject root, string path, int size)
    {
        this.path = path;
        container = new(path[(path.LastIndexOf('/') + 1)..], root);
        Grow(size);
    }

    public IReadOnlyList<SceneObject> Objects => objects;

    /// <summary>Makes so many free copies more.</summary>
    public void Grow(int count)
    {
        for (; count > 0; count--) AddObject().IsOn = false;
    }

    /// <summary>The first free copy in the order of making, switched on.</summary>
    public SceneObject GetObject()
    {
        foreach (var thing in objects)
            if (!thing.IsOn)
            {
                thing.IsOn = true;
                return thing;
            }
        return AddObject();
    }

    /// <summary>Takes a copy back below the pool's own object, where it stays as it is; false for a stranger.</summary>
    public bool ReturnToContainer(SceneObject thing)
    {
        if (!objects.Contains(thing)) return false;
        thing.Reparent(container, keepWorld: true);
        return true;
    }

    SceneObject AddObject()
    {
        var made = container.Host.Templates.Create(path, container);
        made.Name = container.Name + objects.Count;
        objects.Add(made);
        return made;
    }
}
