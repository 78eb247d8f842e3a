namespace Loc.View.Elements.Assemblies;

/// <summary>New pieces come out of it, whichever way they fall.</summary>
public sealed class Faucet : Element
{
    protected override void SetUp()
    {
        Attach<ETweener>();
        Attach<ERenderer>().moveDirectionDependent = true;
        Attach<PassiveArmor>();
    }
}
