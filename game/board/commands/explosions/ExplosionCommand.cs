namespace Loc.Commands.Explosions;

/// <summary>
/// Everything that blows up: bombs, their combinations, the bomb booster. The command runs beside the queue and holds it back until it has ended.
/// It is used again and again, so each run sets what it needs at its start.
/// </summary>
public abstract class ExplosionCommand : AsyncCommand
{
    /// <summary>Whether a short rest follows the explosion; looked at when the explosion is over.</summary>
    protected bool pauseOnFinish = true;

    /// <summary>The time between two waves of a blast.</summary>
    public static float HitPause => LocConfig.StepTime * .12f;

    /// <summary>The pieces fall before the closing rest.</summary>
    protected virtual bool MakesPiecesFall => false;

    protected sealed override IEnumerator<Wait> Work()
    {
        yield return Wait.For(Explode());
        if (MakesPiecesFall) Loc.FillGaps();
        if (pauseOnFinish) yield return Wait.Seconds(LocConfig.StepTime * .5f);
    }

    /// <summary>What happens between the start of the command and its closing rest.</summary>
    protected abstract IEnumerator<Wait> Explode();
}
