namespace Loc.View.Elements.Assemblies;

/// <summary>A mould that turns a sweet of its colour into a bomb.</summary>
public sealed class Form : Element
{
    protected override void SetUp()
    {
        Attach<Colorizer>().takePartInMatch = false;
        Attach<ERenderer>();
        Attach<FormGravityListener>();
        Attach<ETweener>();
        Attach<StaticArmor>().Initialize(1);
        Attach<StaticEInput>();
    }
}
