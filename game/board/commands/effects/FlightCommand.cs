namespace Loc.Commands.IndependentEffects;

/// <summary>A picture of a removed piece flies on while the board goes its way; only the end of the game waits for it.</summary>
public abstract class FlightCommand(Element element) : AsyncCommand
{
    protected Element Element => element;

    /// <summary>The flight of the piece's picture; a piece without one has arrived at once.</summary>
    protected IEnumerator<Wait> Fly(Action<BaseAnimationMover> start)
    {
        if (Loc.View.AnimationCenter.CreatePrimitive(element) is not { } primitive) yield break;
        var hasArrived = false;
        primitive.OnMoveComplete += () => hasArrived = true;
        start(primitive);
        yield return Wait.Until(() => hasArrived);
    }
}
