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

    /// <summary>The pieces fall before the closing rest.</summary>
    protected virtual bool MakesPiecesFall => false;

    public IEnumerator<Wait> Execute()
    {
        IsCompleted = false;
        yield return Wait.For(Explode());
        if (MakesPiecesFall) Loc.FillGaps();
        if (pauseOnFinish) yield return Wait.Seconds(LocConfig.StepTime * .5f);
        IsCompleted = true;
    }

    /// <summary>What happens between the start of the command and its closing rest.</summary>
    protected abstract IEnumerator<Wait> Explode();
}
