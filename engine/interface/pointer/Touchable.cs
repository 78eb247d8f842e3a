using System.Numerics;

namespace Engine;

/// <summary>Hears what the pointer does to its object and to everything below it that does not hear for itself.</summary>
public class Touchable : Shield
{
    public event Action? Pressed;

    /// <summary>Raised for what was pressed, wherever the pointer is by then.</summary>
    public event Action? Released;

    /// <summary>Pressed and released in the same place, without having been dragged along by a scroll in between.</summary>
    public event Action? Clicked;

    /// <summary>Raised when the pointer comes over the object, also while it is held.</summary>
    public event Action? Entered;

    public event Action? Exited;

    /// <summary>Raised in each step in which the pointer moves between press and release, with its place in the world.</summary>
    public event Action<Vector2>? Dragged;

    protected internal virtual void OnPressed() => Pressed?.Invoke();

    protected internal virtual void OnReleased() => Released?.Invoke();

    protected internal virtual void OnClicked() => Clicked?.Invoke();

    protected internal virtual void OnEntered() => Entered?.Invoke();

    protected internal virtual void OnExited() => Exited?.Invoke();

    protected internal virtual void OnDragged(Vector2 world) => Dragged?.Invoke(world);
}
