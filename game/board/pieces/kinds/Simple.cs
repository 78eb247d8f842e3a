namespace Loc.View.Elements.Assemblies;

/// <summary>A plain sweet: it matches, falls and goes.</summary>
public sealed class Simple : Element
{
    protected override void SetUp()
    {
        Attach<EInput>();
        Attach<Colorizer>();
        Attach<Graviton>();
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<SimpleArmor>().Initialize(1);
    }
}
