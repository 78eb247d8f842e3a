namespace Loc.View.Elements.Assemblies;

/// <summary>Grows stronger in every turn in which none of its kind was hit.</summary>
public sealed class GainerBlocker : Blocker
{
    protected override void SetUp()
    {
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<BlockerArmor>().Initialize(1);
        Attach<Gainer>();
    }
}
