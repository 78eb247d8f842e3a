namespace Loc.View.Elements.Controllers.Armor;

/// <summary>Sets the bomb off instead of removing it: the explosion takes its bomb along.</summary>
public sealed class BombArmor : BaseArmor
{
    protected override bool Dirrect(ElementType origin, Point? startPoint) =>
        !IsSpent && --Hp == 0 && Element.Exploader!.SendToExecute(StepQueuePriority.Automatch);

    protected override bool Wave(ElementType origin, Point? startPoint) => false;
}
