namespace Engine;

/// <summary>
/// Ready-made objects by path, without regard to case. A copy is complete before its first creation hook runs, and is named after
/// its template with "(Clone)" behind. What is missing gives an empty object and one line in the log.
/// </summary>
public sealed class Templates
{
    /// <summary>Null for what was wanted and is missing.</summary>
    readonly Dictionary<string, Action<SceneObject>?> known = new(StringComparer.OrdinalIgnoreCase);
    readonly List<Func<string, Action<SceneObject>?>> sources = [];

    public void Add(string path, Action<SceneObject> build) => known[path] = build;

    /// <summary>Adds a place to look for templates that were not added one by one.</summary>
    public void AddSource(Func<string, Action<SceneObject>?> find) => sources.Add(find);

    public bool Has(string path) => Find(path) != null;

    public SceneObject Create(string path, SceneObject? parent = null)
    {
        var name = path[(path.LastIndexOf('/') + 1)..] + "(Clone)";
        if (Find(path) is { } build) return SceneObject.Build(name, parent, build);
        if (known.TryAdd(path, null)) Log.Warning($"There is no template {path}.");
        return new(name, parent);
    }

    Action<SceneObject>? Find(string path)
    {
        if (known.TryGetValue(path, out var build)) return build;
        foreach (var source in sources)
            if (source(path) is { } found) return known[path] = found;
        return null;
    }
}
