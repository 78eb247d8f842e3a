namespace Loc.View.Elements.Controllers.Armor;

/// <summary>Fires at every hit until its shots, which are its hit points, are used up.</summary>
public sealed class StaticShooterArmor : BaseShooterArmor
{
    protected override bool Dirrect(ElementType origin, Point? startPoint)
    {
        if (!IsSpent) AddShotOnHit(origin);
        return false;
    }

    protected override bool Wave(ElementType origin, Point? startPoint) => Dirrect(origin, startPoint);

    protected override bool ForceKill(ElementType origin)
    {
        if (IsSpent) return false;
        AddShotOnHit(origin);
        return true;
    }

    void AddShotOnHit(ElementType origin)
    {
        PlaySound();
        Element.Exploader!.SendToExecute(StepQueuePriority.Automatch);
        if (--Hp == 0) DestroySelf(origin);
    }
}
