namespace Loc.View.Elements.Assemblies;

/// <summary>Stands fast, turns with every move, and fires at each hit until its shots are used up.</summary>
public sealed class StaticSpinShooterElement : Element
{
    protected override void SetUp()
    {
        Attach<ETweener>();
        Attach<CountERenderer>().Marks = CountERenderer.Lamps;
        var directioner = Attach<Directioner>();
        Attach<StaticShooterArmor>();
        Attach<StaticExploader>().explosionGenerator = () => new OneDirectedShotCommand(directioner);
        Attach<SpinMover>();
        Attach<StaticEInput>();
    }
}
