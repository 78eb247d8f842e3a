namespace Loc.Abstract;

/// <summary>A rule of the level that hears from the <see cref="EventBus"/> how play goes on.</summary>
public abstract class LocController : LocContextBehaviour
{
    public bool IsDestroyed { get; private set; }

    /// <summary>Runs once, right after the bus has added the controller.</summary>
    public virtual void OnAdd() { }

    public virtual void OnBeginPlay() { }

    /// <summary>The level was won, lost, left or taken down.</summary>
    public virtual void OnEndPlay() { }

    /// <summary>A move's cascade has come to rest.</summary>
    public virtual void OnCycleEnd() { }

    /// <summary>The queue has run a command.</summary>
    public virtual void OnStep() { }

    /// <summary>A move begins; without success it is a swap that goes back.</summary>
    public virtual void OnCycleStart(bool success) { }

    protected override void OnDestroyed() => IsDestroyed = true;
}
