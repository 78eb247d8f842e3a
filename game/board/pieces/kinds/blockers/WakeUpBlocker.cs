namespace Loc.View.Elements.Assemblies;

/// <summary>A sleeper that matches beside it wake up.</summary>
public sealed class WakeUpBlocker : Blocker
{
    protected override void SetUp()
    {
        Attach<ETweener>();
        Attach<ERenderer>();
        Attach<IdleAnimator>();
        var armor = Attach<WakeUpBlockerArmor>();
        armor.Initialize(3);
        armor.BlockHit = true;
        Attach<StaticEInput>();
    }
}
