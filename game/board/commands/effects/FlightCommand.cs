namespace Loc.Commands.IndependentEffects;

/// <summary>A picture of a removed piece flies on while the board goes its way; only the end of the game waits for it.</summary>
public abstract class FlightCommand(Element element) : LocContext, IAsyncCommand
{
    BaseAnimationMover? primitive;

    public bool IsCompleted { get; private set; }

    protected Element Element => element;

    public abstract IEnumerator<Wait> Execute();

    /// <summary>Starts the flight of the piece's picture; a piece without one has arrived at once.</summary>
    protected void Fly(Action<BaseAnimationMover> start)
    {
        primitive = Loc.View.AnimationCenter.CreatePrimitive(element);
        if (primitive == null)
        {
            MarkCompleted();
            return;
        }
        primitive.OnMoveComplete += MarkCompleted;
        start(primitive);
    }

    protected void MarkCompleted()
    {
        IsCompleted = true;
        if (primitive != null) primitive.OnMoveComplete -= MarkCompleted;
    }
}
