namespace Loc.View.Elements.Assemblies;

/// <summary>New pieces come out of it.</summary>
public sealed class Faucet : Element
{
    protected override void SetUp()
    {
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<PassiveArmor>();
    }
}
