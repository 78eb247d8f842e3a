namespace Loc.View.Elements.Assemblies;

/// <summary>Open only at its back.</summary>
public sealed class SideVulnerable : Element
{
    protected override void SetUp()
    {
        Attach<ERenderer>();
        Attach<IdleAnimator>();
        Attach<ETweener>();
        Attach<StaticEInput>();
        Attach<Directioner>();
        var armor = Attach<SideVulnerableArmor>();
        armor.Initialize(3);
        armor.BlockHit = true;
    }
}
