namespace Loc.View.Elements.Assemblies;

/// <summary>A blocker that falls and can be swapped.</summary>
public sealed class MovebleBlocker : Blocker
{
    protected override void SetUp()
    {
        Attach<EInput>();
        Attach<Graviton>();
        Attach<ETweener>();
        Attach<ERenderer>();
        var armor = Attach<BlockerArmor>();
        armor.Initialize(1);
        armor.BlockHit = true;
    }
}
