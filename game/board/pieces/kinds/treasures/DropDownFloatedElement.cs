namespace Loc.View.Elements.Assemblies;

/// <summary>A treasure that rises as long as it is left alone.</summary>
public sealed class DropDownFloatedElement : DropDownElement
{
    protected override void SetUp()
    {
        Attach<DropDownEInput>();
        Attach<Graviton>();
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<DropDownArmor>();
        Attach<DropDownElementMover>().floated = true;
    }
}
