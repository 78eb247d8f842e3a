namespace Loc.View.Elements.Assemblies;

/// <summary>A hole in the board.</summary>
public sealed class Empty : Element
{
    protected override void SetUp()
    {
        Type = ElementType.Empty;
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<PassiveArmor>();
    }
}
