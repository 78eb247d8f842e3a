namespace Loc.View.Elements.Controllers.Armor;

/// <summary>Can't be hit while something that shields it is seen above it. The cascade waits until its burst has been shown.</summary>
public sealed class JellyArmor : BaseArmor
{
    readonly List<BaseArmor> blockers = [];
    bool isCovered;
    double unlockTime;

    public override void OnAdd()
    {
        base.OnAdd();
        blockers.Clear();
        isCovered = false;
        Look();
    }

    protected override void OnUpdate()
    {
        if (Added) Look();
    }

    protected override bool Dirrect(ElementType origin, Point? startPoint)
    {
        if (IsSpent) return false;
        var burst = Effects.ShowSimpleJellyExplosion(Element.Point, Hp).Pose(Element, vanishes: Hp == 1);
        PlaySound();
        if (--Hp > 0) return false;
        GoAfter(burst, () => FinishExplosion(origin));
        return true;
    }

    protected override bool Wave(ElementType origin, Point? startPoint) => false;

    /// <summary>
    /// Locks under a cover, and unlocks a little after the last one has gone, so that what broke it does not reach the jelly as well.
    /// </summary>
    void Look()
    {
        FindBlockers();
        var now = Object.Host.Clock.Time;
        if (blockers.Count > 0) IsLocked = isCovered = true;
        else if (isCovered) (isCovered, unlockTime) = (false, now + 2 * ExplosionCommand.HitPause);
        else if (IsLocked && now > unlockTime) IsLocked = false;
    }

    /// <summary>What counts is where pieces are seen: one that has left the cell in the grid may still cover it.</summary>
    void FindBlockers()
    {
        for (var i = blockers.Count - 1; i >= 0; i--)
            if (!IsSeenHere(blockers[i])) blockers.RemoveAt(i);
        var (grid, point) = (Loc.Grid, Element.Point);
        for (var layer = point.Layer + 1; layer <= Layer.Blocker; layer++)
            if (grid[point.X, point.Y, layer]?.Armor is { BlockHit: true } armor && IsSeenHere(armor) && !blockers.Contains(armor))
                blockers.Add(armor);
    }

    bool IsSeenHere(BaseArmor armor) => !armor.IsDestroyed && armor.Element.Tweener.GetClosestPoint() == Element.Point;

    void FinishExplosion(ElementType origin)
    {
        DestroySelf(origin);
        Loc.Queue.ExecuteSimultaniously(new ProcessBackCollectableCommand(), StepQueuePriority.Automatch);
    }
}
