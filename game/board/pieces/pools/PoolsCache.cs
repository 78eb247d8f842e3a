namespace Loc.Core.SpawnWorks;

/// <summary>
/// Pools of scene objects by the path of their template, all below one container. What is switched off is free to be handed out again,
/// so that nothing is made or destroyed during play.
/// </summary>
public sealed class PoolsCache(string name)
{
    readonly Dictionary<string, InstancePool> pools = [];

    public IReadOnlyDictionary<string, InstancePool> Pools => pools;

    public SceneObject Container { get; } = new(name);

    /// <summary>Makes copies in advance; a pool that is there already grows by them.</summary>
    public void Cache(string path, int size)
    {
        if (pools.TryGetValue(path, out var pool)) pool.Grow(size);
        else pools[path] = new(Container, path, size);
    }

    public SceneObject GetObject(string path)
    {
        if (!pools.ContainsKey(path)) Cache(path, 2);
        return pools[path].GetObject();
    }

    /// <summary>The component of this type on a pooled object, or null when its template has none.</summary>
    public T? GetObject<T>(string path) where T : class => GetObject(path).Get<T>();

    /// <summary>Puts an object that was moved elsewhere below the container again, where it stands.</summary>
    [Spare] public void ReturnToContainer(SceneObject thing)
    {
        if (!Container.IsAlive) return;
        foreach (var pool in pools.Values)
            if (pool.ReturnToContainer(thing)) return;
        thing.Reparent(Container, keepWorld: true);
    }

    /// <summary>Everything stops at once, and not only when the step has ended.</summary>
    public void Destroy()
    {
        Container.IsOn = false;
        Container.Destroy();
    }
}
