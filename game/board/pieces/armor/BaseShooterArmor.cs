namespace Loc.View.Elements.Controllers.Armor;

/// <summary>Fires once, and goes.</summary>
public class BaseShooterArmor : BaseArmor
{
    protected override bool Dirrect(ElementType origin, Point? startPoint) => Fire(origin);

    protected override bool Wave(ElementType origin, Point? startPoint) => true;

    protected override bool ForceKill(ElementType origin) => Fire(origin);

    bool Fire(ElementType origin)
    {
        if (IsSpent) return false;
        PlaySound();
        Element.Exploader!.SendToExecute(StepQueuePriority.Automatch);
        DestroySelf(origin);
        return true;
    }
}
