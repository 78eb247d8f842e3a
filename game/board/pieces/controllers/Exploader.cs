namespace Loc.View.Elements.Controllers;

/// <summary>Sets off the piece's explosion, once for each time that the piece is placed.</summary>
public class Exploader : ElementContextBehaviour
{
    /// <summary>Made with the piece, and used again whenever it goes off.</summary>
    public virtual ExplosionCommand Command { get; set; } = null!;

    public virtual bool IsDeactivated { get; private set; }

    public virtual void Initialize(ExplosionCommand command) => Command = command;

    /// <summary>Starts the explosion beside the queue; false when the piece has gone off already.</summary>
    public bool SendToExecute(StepQueuePriority priority)
    {
        if (IsDeactivated) return false;
        Deactivate();
        Loc.Queue.ExecuteSimultaniously(Command, priority);
        return true;
    }

    /// <summary>Somebody else sets the piece off.</summary>
    public void Deactivate() => IsDeactivated = true;

    public override void OnAdd()
    {
        base.OnAdd();
        IsDeactivated = false;
    }
}
