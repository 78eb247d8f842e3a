using System.Numerics;

namespace Engine;

/// <summary>
/// Keeps the pointer from what lies under its object. Something may be see-through and still be a shield. What the pointer does here is
/// told to the nearest <see cref="Touchable"/> on the object or above it.
/// </summary>
public class Shield : Component
{
    /// <summary>Whether the object lies under this point of the world; by itself that is its area.</summary>
    public virtual bool Covers(Vector2 world) => Object.Area is { } area && area.Contains(Object.ToLocal(world));

    protected internal sealed override void OnEnabled() => Object.Host.Pointer.Add(this);

    protected internal sealed override void OnDisabled() => Object.Host.Pointer.Remove(this);

    internal bool IsUnder(Vector2 world)
    {
        if (!Covers(world)) return false;
        for (var up = Object; up != null; up = up.Parent)
        {
            if (up.Get<Group>() is { IsEnabled: true, CatchesTouches: false }) return false;
            if (up != Object && up.Get<Mask>() is { IsEnabled: true } && !up.Lay().Contains(up.ToLocal(world))) return false;
        }
        return true;
    }
}
