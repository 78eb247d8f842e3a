namespace Loc.View.Elements.Assemblies;

/// <summary>Flies to a piece that the player can use it on.</summary>
public sealed class FlyBomb : Bomb
{
    protected override void SetUp()
    {
        Attach<EInput>();
        Attach<Graviton>();
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<IdleAnimator>();
        Attach<Colorizer>();
        Attach<BombArmor>().Initialize(1);
        Attach<Exploader>().Initialize(new FlyExplosionCommand(this));
    }
}
