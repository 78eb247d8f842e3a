namespace Loc.View.Elements.Assemblies;

/// <summary>A hole in the board.</summary>
public sealed class Empty : Element
{
    protected override void SetUp()
    {
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<PassiveArmor>();
    }
}
