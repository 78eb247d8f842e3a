namespace Loc.View.Elements.Assemblies;

/// <summary>A crust in the way of sweets.</summary>
public sealed class SimpleBlocker : Blocker
{
    protected override void SetUp()
    {
        Attach<ETweener>();
        Attach<ERenderer>();
        var armor = Attach<BlockerArmor>();
        armor.Initialize(1);
        armor.BlockHit = true;
        Attach<StaticEInput>();
    }
}
