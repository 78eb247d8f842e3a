namespace Loc.Commands.Explosions;

/// <summary>Two fly bombs send three parts to three targets.</summary>
public sealed class FlyFlyExplosionCommand : GyperExplosionCommand
{
    static readonly Vector2[] starts = [new(-65, 65), Vector2.Zero, new(65, -65)];

    protected override IEnumerator<Wait> Explode()
    {
        yield return Wait.For(Meet(Media.Config.GyperReactionsSounds.FlyFlyGyperReaction));
        Remove(movedElement, ElementType.FlyBomb);
        Remove(waitingElement, ElementType.FlyBomb);
        AddScore(GyperExplosionType.FLY_FLY);
        yield return Effects.ShowFlyPlusFlyMatchAnimation(matchPoint, matchColor).Swing(movedElement, waitingElement).Ended;
        var parts = Launch();
        yield return Wait.Until(() => parts.TrueForAll(static part => part.IsWarmupFinished));
    }

    List<FlyPartExplosionCommand> Launch()
    {
        var parts = new List<FlyPartExplosionCommand>();
        foreach (var start in starts)
        {
            var part = new FlyPartExplosionCommand(matchPoint, matchColor) { WarmupNeeded = true, Delta = start };
            Loc.Queue.ExecuteSimultaniously(part, StepQueuePriority.Automove);
            parts.Add(part);
        }
        Loc.FillGaps();
        return parts;
    }
}
