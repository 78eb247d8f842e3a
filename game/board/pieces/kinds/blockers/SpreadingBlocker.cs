namespace Loc.View.Elements.Assemblies;

/// <summary>Grows into a cell beside it in every turn in which none of its kind was hit.</summary>
public sealed class SpreadingBlocker : Blocker
{
    protected override void SetUp()
    {
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<BlockerArmor>().Initialize(1);
        Attach<Spreader>();
    }
}
