namespace Loc.View.Elements.Assemblies;

/// <summary>Collects treasures on their way through its cell.</summary>
public sealed class DropDownThroughtBasket : DropDownBasket
{
    protected override void SetUp()
    {
        Attach<ERenderer>().moveDirectionDependent = true;
        Attach<ETweener>();
        Attach<PassiveArmor>();
    }
}
