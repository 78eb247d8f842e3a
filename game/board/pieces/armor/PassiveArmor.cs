namespace Loc.View.Elements.Controllers.Armor;

/// <summary>Part of the board itself: nothing ever removes it.</summary>
public sealed class PassiveArmor : StaticArmor
{
    protected override bool ForceKill(ElementType origin) => false;

    protected override bool UndetectableKill(ElementType origin) => false;
}
