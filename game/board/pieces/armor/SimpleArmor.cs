namespace Loc.View.Elements.Controllers.Armor;

/// <summary>Goes when its last hit point does; what happens beside it leaves it cold.</summary>
public sealed class SimpleArmor : BaseArmor
{
    protected override bool Dirrect(ElementType origin, Point? startPoint)
    {
        if (IsSpent || --Hp != 0) return false;
        DestroySelf(origin);
        return true;
    }

    protected override bool Wave(ElementType origin, Point? startPoint) => false;
}
