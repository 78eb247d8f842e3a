namespace Loc.Commands.Explosions;

/// <summary>A fly bomb carries another bomb to a place where it is needed.</summary>
public abstract class FlyingExplosionCommand : GyperExplosionCommand
{
    /// <summary>What the flying picture shows.</summary>
    protected abstract ElementType Cargo { get; }

    protected abstract GyperExplosionType Score { get; }

    protected abstract ConfiguredDragonBonesAnimation ShowMeeting();

    /// <summary>What the bomb does where it lands; the pieces fall afterwards.</summary>
    protected abstract ExplosionCommand OnFirstBombHit(Point p);

    protected override IEnumerator<Wait> Explode()
    {
        yield return Wait.For(Meet(Media.Config.GyperReactionsSounds.FlyBombGyperReaction));
        var type = movedElement.Type;
        Remove(movedElement, waitingElement.Type);
        Remove(waitingElement, type);
        AddScore(Score);
        yield return ShowMeeting().Swing(movedElement, waitingElement).Ended;
        var part = new FlyPartExplosionCommand(matchPoint, matchColor) { Type = Cargo, GoalAction = Land };
        Loc.Queue.ExecuteSimultaniously(part, StepQueuePriority.Automove);
    }

    IEnumerator<Wait> Land(Point p)
    {
        yield return Wait.For(OnFirstBombHit(p).Execute());
        Loc.FillGaps();
    }
}
