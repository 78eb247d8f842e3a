namespace Loc.View.Elements.Assemblies;

/// <summary>The second kind that spreads, apart from the first.</summary>
public sealed class AlternativeSpreadingBlocker : Blocker
{
    protected override void SetUp()
    {
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<BlockerArmor>().Initialize(1);
        Attach<Spreader>();
    }
}
