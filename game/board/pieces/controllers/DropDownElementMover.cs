namespace Loc.View.Elements.Controllers;

/// <summary>A floating treasure rises by one cell in every turn in which it has not moved, unless a chain holds it.</summary>
public sealed class DropDownElementMover : MoverBase
{
    bool posOnCycleChanged;

    public bool floated { get; set; }

    public override void Move()
    {
        if (!floated || posOnCycleChanged || Element.Graviton == null) return;
        var above = Loc.GridNavigation.FindPreviousPoint(Element.Point);
        if (Loc.Grid.Exist(above) && Loc.Grid[above] is { Graviton: not null } piece && piece != Element)
            Loc.Queue.Add(new SwitchElementsCommand(Element.Point, above, null), StepQueuePriority.Automatch);
    }

    public override void OnPositionChange() => posOnCycleChanged = true;

    public override void OnAdd()
    {
        base.OnAdd();
        posOnCycleChanged = false;
    }

    public override void OnCycleEnd() => posOnCycleChanged = false;

    public override void OnCycleStart(bool success)
    {
        if (!success) posOnCycleChanged = false;
    }
}
