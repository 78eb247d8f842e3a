namespace Loc.View.Elements.Controllers.Armor;

/// <summary>Stirs at every hit and wakes up with the last, then leaves. The turn waits for it, since only then does its goal count.</summary>
public sealed class WakeUpBlockerArmor : BlockerArmor
{
    bool isWaking;

    public override void OnAdd()
    {
        base.OnAdd();
        isWaking = false;
    }

    protected override void ShowExplosionAnimation()
    {
        if (Hp < 2) return;
        Media.PlayBlockerHitSound(Element.Kind.Sound!, Loc.Grid.PanOf(Element.Point));
        Effects.ShowWakeUpBlockerHitAnimation(Element.Point, Hp).Pose(Element, vanishes: false);
    }

    public override void DestroySelf(ElementType origin)
    {
        if (isWaking || IsDestroyed) return;
        isWaking = true;
        Media.PlayBlockerHitSound(BlockerHitSound.WakeUpActive, Loc.Grid.PanOf(Element.Point));
        GoAfter(Effects.ShowWakeUpBlockerHitAnimation(Element.Point, 1).Pose(Element, vanishes: false), () => Leave(origin));
    }

    void Leave(ElementType origin)
    {
        base.DestroySelf(origin);
        Loc.FillGaps();
        Loc.Queue.AddIfNotContains(new CheckCompletion(), StepQueuePriority.Finalize);
    }
}
