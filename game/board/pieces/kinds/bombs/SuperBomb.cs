namespace Loc.View.Elements.Assemblies;

/// <summary>Wins the level.</summary>
public sealed class SuperBomb : Element
{
    protected override void SetUp()
    {
        Attach<EInput>();
        Attach<Graviton>();
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<BombArmor>().Initialize(1);
        Attach<Exploader>().Initialize(new SuperExplossionCommand(this));
    }
}
