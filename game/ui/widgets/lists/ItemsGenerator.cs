namespace Core.UI;

/// <summary>Fills its object with copies of the template that lies in it.</summary>
public sealed class ItemsGenerator : Component
{
    readonly List<SceneObject> objects = [];

    Template? Template => Object.FindBelow<Template>(inactive: true);

    public T Generate<T>() where T : Component, new()
    {
        var made = CloneUtils.Clone<T>(Template, Object)!;
        objects.Add(made.Object);
        return made;
    }

    public List<T> Generate<T>(int count) where T : Component, new()
    {
        var made = CloneUtils.Clone<T>(Template, Object, count);
        objects.AddRange(made.Select(item => item.Object));
        return made;
    }

    /// <summary>One item for each value, which it is initialized with.</summary>
    public List<T> Generate<T, D>(IReadOnlyList<D> values) where T : DataContextItem<D>, new()
    {
        var made = Generate<T>(values.Count);
        for (var i = 0; i < made.Count; i++) made[i].Initialize(values[i]);
        return made;
    }

    public void Clear()
    {
        foreach (var thing in objects) thing.Destroy();
        objects.Clear();
    }
}
