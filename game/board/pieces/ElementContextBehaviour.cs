namespace Loc.View.Elements.Abstract;

/// <summary>
/// The base of all components of a piece. One scene object serves many placements: what belongs to one is reset in <see cref="OnAdd"/>.
/// </summary>
public abstract class ElementContextBehaviour : LocContextBehaviour
{
    Element? element;

    public Element Element => element ??= Object.Get<Element>()!;

    /// <summary>The piece is on the board.</summary>
    public bool Added { get; protected set; }

    public virtual void OnCycleEnd() { }

    public virtual void OnCycleStart(bool success) { }

    public virtual void OnAdd() => Added = true;

    public virtual void OnRemove() => Added = false;

    public virtual void OnPositionChange() { }
}
