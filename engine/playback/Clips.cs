namespace Engine;

/// <summary>The clips that every object can play, by name, without regard to case.</summary>
public sealed class Clips
{
    readonly Dictionary<string, Clip> known = new(StringComparer.OrdinalIgnoreCase);
    readonly HashSet<string> missing = new(StringComparer.OrdinalIgnoreCase);

    public void Add(Clip clip) => known[clip.Name] = clip;

    public Clip? Find(string name) => known.GetValueOrDefault(name);

    internal void Miss(string name)
    {
        if (missing.Add(name)) Log.Warning($"There is no clip {name}.");
    }
}
