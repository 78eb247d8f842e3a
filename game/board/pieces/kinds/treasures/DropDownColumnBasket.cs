namespace Loc.View.Elements.Assemblies;

/// <summary>Collects treasures at the end of a fall path.</summary>
public sealed class DropDownColumnBasket : DropDownBasket
{
    protected override void SetUp()
    {
        Attach<ERenderer>().gravityDependent = true;
        Attach<IdleAnimator>();
        Attach<Directioner>();
        Attach<ETweener>();
        Attach<PassiveArmor>();
    }
}
