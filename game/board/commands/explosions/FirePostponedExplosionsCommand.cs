namespace Loc.Commands.Explosions;

/// <summary>
/// Sets off the postponed explosions one after another, now that the board has settled. What they postpone in turn waits for the next time.
/// </summary>
public sealed class FirePostponedExplosionsCommand : LocContext, ICommand
{
    const float explosionsPause = LocConfig.StepTime * .1f;

    public IEnumerator<Wait> Execute()
    {
        var explosions = Loc.Model.PostponedExplosions.ToArray();
        Loc.Model.PostponedExplosions.Clear();
        foreach (var command in explosions)
        {
            Loc.Queue.ExecuteSimultaniously(command, StepQueuePriority.Automatch);
            yield return Wait.Seconds(explosionsPause);
        }
        if (explosions.Length > 0) Loc.Queue.AddIfNotContains(new GravityCommand(), StepQueuePriority.Automatch);
    }
}
