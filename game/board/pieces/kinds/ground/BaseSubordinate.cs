namespace Loc.View.Elements.Assemblies;

/// <summary>One of the other cells of a large piece, unseen.</summary>
public sealed class BaseSubordinate : Element
{
    protected override void SetUp()
    {
        Attach<ERenderer>();
        Attach<SubordinateArmor>().Initialize(1);
        Attach<StaticEInput>();
        Attach<ETweener>();
    }
}
