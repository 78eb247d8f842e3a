namespace Loc.View.Elements.Assemblies;

/// <summary>A treasure that must be brought down to a basket.</summary>
public class DropDownElement : Element
{
    protected override void SetUp()
    {
        Attach<DropDownEInput>();
        Attach<Graviton>();
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<DropDownArmor>();
        Attach<DropDownElementMover>();
    }
}
