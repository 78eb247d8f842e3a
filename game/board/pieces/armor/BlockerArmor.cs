namespace Loc.View.Elements.Controllers.Armor;

/// <summary>Loses a hit point to every hit, and shows each with an explosion of its own.</summary>
public class BlockerArmor : BaseArmor
{
    protected override bool Dirrect(ElementType origin, Point? startPoint)
    {
        if (IsSpent) return false;
        ShowExplosionAnimation();
        if (--Hp != 0) return false;
        DestroySelf(origin);
        return true;
    }

    protected override bool Wave(ElementType origin, Point? startPoint) => Dirrect(origin, startPoint);

    protected virtual void ShowExplosionAnimation()
    {
        if (Hp <= 0) return;
        var explosion = Effects.ShowBlockerExplosion(Element.Type, Element.Point, Hp);
        if (Hp > 1) explosion.Pose(Element, vanishes: false);
        PlaySound();
    }
}
