namespace Loc.View.Elements.Assemblies;

/// <summary>Gives its cell a gravity of its own.</summary>
public sealed class Gravitation : Element
{
    protected override void SetUp()
    {
        Type = ElementType.Gravitation;
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<PassiveArmor>();
        Attach<Forcer>();
    }
}
