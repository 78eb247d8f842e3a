namespace Loc.View.Elements.Assemblies;

/// <summary>Blasts the cells around it, twice.</summary>
public sealed class AreaBomb : Bomb
{
    protected override void SetUp()
    {
        Attach<EInput>();
        Attach<Graviton>();
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<Colorizer>();
        Attach<BombArmor>().Initialize(1);
        Attach<Exploader>().Initialize(new AreaExplosionCommand(this, radius: 1, numberOfExplosions: 2));
        Attach<AreaBombAnimator>();
    }
}
