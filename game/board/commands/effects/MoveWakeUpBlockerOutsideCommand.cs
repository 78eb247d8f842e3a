namespace Loc.Commands.IndependentEffects;

/// <summary>An animal that has woken up leaves the board.</summary>
public sealed class MoveWakeUpBlockerOutsideCommand(Element element) : FlightCommand(element)
{
    public override IEnumerator<Wait> Execute()
    {
        var start = Element.Point;
        Fly(primitive => primitive.MoveOutSide(start));
        yield break;
    }
}
