namespace Loc.View.Elements.Controllers.Armor;

/// <summary>Only the rules that force a piece off the board can remove it.</summary>
public class StaticArmor : BaseArmor
{
    protected override bool Dirrect(ElementType origin, Point? startPoint) => false;

    protected override bool Wave(ElementType origin, Point? startPoint) => false;
}
