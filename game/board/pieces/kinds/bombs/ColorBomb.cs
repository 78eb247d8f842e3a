namespace Loc.View.Elements.Assemblies;

/// <summary>Takes all pieces of one colour off the board.</summary>
public sealed class ColorBomb : Bomb
{
    protected override void SetUp()
    {
        Attach<EInput>();
        Attach<Graviton>();
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<BombArmor>().Initialize(1);
        Attach<ColorBombExploader>().Initialize(new ColorExplosionCommand(this));
    }
}
