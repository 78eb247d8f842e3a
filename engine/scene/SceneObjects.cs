using System.Collections;

namespace Engine;

/// <summary>A live list of objects that nobody can change from outside. Walking it takes no memory, as it would behind an interface.</summary>
public readonly struct SceneObjects : IReadOnlyList<SceneObject>
{
    readonly List<SceneObject> list;

    internal SceneObjects(List<SceneObject> list) => this.list = list;

    public int Count => list.Count;

    public SceneObject this[int index] => list[index];

    public List<SceneObject>.Enumerator GetEnumerator() => list.GetEnumerator();

    IEnumerator<SceneObject> IEnumerable<SceneObject>.GetEnumerator() => list.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => list.GetEnumerator();
}
