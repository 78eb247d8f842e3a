namespace Engine;

/// <summary>The sorting layers by name, from the lowest to the topmost.</summary>
public sealed class Layers
{
    public const string Default = "Default", Effects = "Effects", UIEffects = "UIEffects";

    readonly List<string> names = [Default, Effects, UIEffects];
    readonly HashSet<string> unknown = [];

    /// <summary>Adds a layer right above another.</summary>
    public void Add(string name, string above)
    {
        if (!names.Contains(name)) names.Insert(IndexOf(above) + 1, name);
    }

    /// <summary>How high the layer lies. An unknown one counts as the lowest, and is told once.</summary>
    internal int IndexOf(string name)
    {
        for (var i = 0; i < names.Count; i++)
            if (names[i] == name) return i;
        return Unknown(name);
    }

    int Unknown(string name)
    {
        if (unknown.Add(name)) Log.Warning($"There is no sorting layer {name}.");
        return 0;
    }
}
