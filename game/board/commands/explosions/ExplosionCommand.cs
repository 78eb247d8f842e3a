namespace Loc.Commands.Explosions;

/// <summary>
/// Everything that blows up: bombs, their combinations, the bomb booster. The command runs beside the queue and holds it back until it has ended.
/// It is used again and again, so each run sets what it needs at its start.
/// </summary>
public abstract class ExplosionCommand : LocContext, IAsyncCommand
{
    /// <summary>Whether a short rest follows the explosion; looked at when the explosion is over.</summary>
    protected bool pauseOnFinish = true;

    /// <summary>The time between two waves of a blast.</summary>
    public static float HitPause => LocConfig.StepTime * .12f;

    public bool IsCompleted { get; private set; }

    public IEnumerator<Wait> Execute()
    {
        IsCompleted = false;
        yield return Wait.For(Explode());
        if (this is GyperExplosionCommand) Fall();
        if (pauseOnFinish) yield return Wait.Seconds(LocConfig.StepTime * .5f);
        IsCompleted = true;
    }

    /// <summary>What happens between the start of the command and its closing rest.</summary>
    protected abstract IEnumerator<Wait> Explode();

    /// <summary>Lets the pieces fall into the gaps as soon as the queue is free.</summary>
    protected static void Fall() => Loc.Queue.AddIfNotRepeat(new GravityCommand(false), StepQueuePriority.Automatch);
}
