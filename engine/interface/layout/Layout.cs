using System.Numerics;

namespace Engine;

/// <summary>
/// Gives the objects right below its own their places. Those that are off take no room. Switched off, it leaves them where they are.
/// </summary>
public abstract class Layout : Component
{
    /// <summary>Between neighbours; a grid has its own between its rows.</summary>
    public Vector2 Gap { get; set => Change(ref field, value); }

    /// <summary>What stays free inside the edges.</summary>
    public Edges Pad { get; set => Change(ref field, value); }

    /// <summary>Where the whole stands when there is room left: 0 at the beginning, 1 at the end.</summary>
    public float Align { get; set => Change(ref field, value); } = .5f;

    /// <summary>How large the object must be for what it holds, when it may be so wide.</summary>
    internal abstract Vector2 Measure(float width);

    internal abstract void Place();

    /// <summary>The objects that take room, with their sizes in a parent of the given size.</summary>
    private protected List<Member> Members(Vector2 size)
    {
        var members = new List<Member>();
        foreach (var child in Object.Children)
            if (child is { Area: not null, IsOn: true, IsLeaving: false }) members.Add(new(child, Layouts.SizeIn(child, size)));
        return members;
    }

    /// <summary>An object that takes room, and how much.</summary>
    private protected sealed record Member(SceneObject Thing, Vector2 Size);

    protected internal override void OnEnabled() => Object.Host.Layouts.Mark(Object);

    protected void Change<T>(ref T field, T value)
    {
        field = value;
        Object?.Host.Layouts.Mark(Object);
    }
}
