namespace Loc.View.Elements.Controllers.Armor;

/// <summary>A treasure: no hit harms it, and being collected scores the more the sooner it happens.</summary>
public sealed class DropDownArmor : StaticArmor
{
    int lifeSteps;

    public override void OnAdd()
    {
        base.OnAdd();
        lifeSteps = 0;
    }

    public override void OnCycleEnd() => lifeSteps++;

    protected override bool ForceKill(ElementType origin)
    {
        Loc.Model.Score.DropDownCollected(lifeSteps, Element.Point);
        PlaySound();
        return base.ForceKill(origin);
    }
}
