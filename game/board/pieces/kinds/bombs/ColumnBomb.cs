namespace Loc.View.Elements.Assemblies;

/// <summary>Clears its column.</summary>
public sealed class ColumnBomb : DirectedBomb
{
    protected override void SetUp()
    {
        Type = ElementType.ColumnBomb;
        Direction = new(0, 1);
        Attach<EInput>();
        Attach<Graviton>();
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<Colorizer>();
        Attach<BombArmor>().Initialize(1);
        Attach<Exploader>().Initialize(new DirectedExplosionCommand(this));
    }
}
