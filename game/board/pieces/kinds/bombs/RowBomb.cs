namespace Loc.View.Elements.Assemblies;

/// <summary>Clears its row.</summary>
public sealed class RowBomb : DirectedBomb
{
    protected override void SetUp()
    {
        Type = ElementType.RowBomb;
        Direction = new(1, 0);
        Attach<EInput>();
        Attach<Graviton>();
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<Colorizer>();
        Attach<BombArmor>().Initialize(1);
        Attach<Exploader>().Initialize(new DirectedExplosionCommand(this));
    }
}
