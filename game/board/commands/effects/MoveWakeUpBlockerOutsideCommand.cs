namespace Loc.Commands.IndependentEffects;

/// <summary>An animal that has woken up leaves the board.</summary>
public sealed class MoveWakeUpBlockerOutsideCommand(Element element) : FlightCommand(element)
{
    protected override IEnumerator<Wait> Work()
    {
        var start = Element.Point;
        return Fly(primitive => primitive.MoveOutSide(start));
    }
}
