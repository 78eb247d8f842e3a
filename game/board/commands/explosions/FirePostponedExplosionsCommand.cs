namespace Loc.Commands.Explosions;

/// <summary>Sets off the postponed explosions one after another, now that the board has settled.</summary>
public sealed class FirePostponedExplosionsCommand : LocContext, ICommand
{
    const float explosionsPause = LocConfig.StepTime * .1f;

    public static void AddPostponedCommand(ExplosionCommand cmd) => PostponedExplosions.Current.Add(cmd);

    public static void ClearPosponedCommands() => PostponedExplosions.Current.Clear();

    public IEnumerator<Wait> Execute()
    {
        var explosions = PostponedExplosions.Current.Take();
        foreach (var command in explosions)
        {
            Loc.Queue.ExecuteSimultaniously(command, StepQueuePriority.Automatch);
            yield return Wait.Seconds(explosionsPause);
        }
        if (explosions.Count > 0) Loc.Queue.AddIfNotContains(new GravityCommand(false), StepQueuePriority.Automatch);
    }
}
