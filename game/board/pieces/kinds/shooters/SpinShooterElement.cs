namespace Loc.View.Elements.Assemblies;

/// <summary>Fires along its direction when it is hit.</summary>
public sealed class SpinShooterElement : Element
{
    protected override void SetUp()
    {
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<IdleAnimator>();
        Attach<EInput>();
        Attach<Colorizer>();
        Attach<Graviton>();
        var directioner = Attach<Directioner>();
        Attach<BaseShooterArmor>().Initialize(1);
        Attach<StaticExploader>().explosionGenerator = () => new SpinShooterShotCommand(directioner);
    }
}
