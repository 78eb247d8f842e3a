namespace Loc.View.Elements.Assemblies;

/// <summary>Collects the treasure that comes to rest in its cell.</summary>
public class DropDownBasket : Element
{
    protected override void SetUp()
    {
        Attach<ERenderer>();
        Attach<ETweener>();
        Attach<PassiveArmor>();
    }
}
