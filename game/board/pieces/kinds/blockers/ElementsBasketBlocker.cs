namespace Loc.View.Elements.Assemblies;

/// <summary>A large basket of sweets, which gives one for each hit.</summary>
public sealed class ElementsBasketBlocker : Blocker
{
    protected override void SetUp()
    {
        Attach<ETweener>();
        Attach<CountERenderer>().Marks = CountERenderer.Sweets;
        var armor = Attach<ElementsBasketArmor>();
        armor.Initialize(LocConfig.ElementsInBasket);
        armor.BlockHit = true;
        armor.OneWaveHitOnStep = false;
        Attach<Coordinator>();
        Attach<Directioner>();
        Attach<GridSizer>();
        Attach<BlockerLockEInput>();
        Attach<Exploader>().Initialize(new ElementsBasketExplosionCommand(this));
    }
}
