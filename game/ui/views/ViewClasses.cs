using System.Collections.Concurrent;
using System.Reflection;

namespace Core.UI;

/// <summary>The classes of an assembly that belong to layouts. Looking through it takes a while, so that is done once for all games of a program.</summary>
sealed class ViewClasses
{
    static readonly ConcurrentDictionary<Assembly, Lazy<ViewClasses>> known = new();

    ViewClasses(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
            if (type is { IsAbstract: true, IsSealed: true }) AddMotions(type);
            else if (type is { IsAbstract: false, IsGenericType: false } && type.IsSubclassOf(typeof(Component))) Components[type.Name] = type;
    }

    public Dictionary<string, Type> Components { get; } = [];

    /// <summary>The methods of static classes that add clips.</summary>
    public List<Action<Clips>> Motions { get; } = [];

    public static ViewClasses Of(Assembly assembly) => known.GetOrAdd(assembly, static assembly => new(() => new(assembly))).Value;

    void AddMotions(Type type)
    {
        if (type.GetMethod("AddTo", [typeof(Clips)]) is { } method) Motions.Add(method.CreateDelegate<Action<Clips>>());
    }
}
