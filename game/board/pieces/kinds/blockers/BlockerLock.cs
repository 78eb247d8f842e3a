namespace Loc.View.Elements.Assemblies;

/// <summary>A chain over a piece.</summary>
public sealed class BlockerLock : Blocker
{
    protected override void SetUp()
    {
        Attach<ETweener>();
        Attach<ERenderer>();
        var armor = Attach<LockArmor>();
        armor.Initialize(1);
        armor.BlockHit = true;
        Attach<BlockerLockEInput>();
    }
}
