namespace Loc.Commands.Explosions;

/// <summary>
/// Ends the bonus phase: the level is won, and all free bombs that are left go off as the board sets out to leave, so that nobody has to wait for
/// their blasts.
/// </summary>
public sealed class LastBombsCommand : LocContext, ICommand
{
    /// <summary>The board is nearly still for as long.</summary>
    const float Seconds = LocConfig.StepTime * .7f;

    const float LongestPause = LocConfig.StepTime * .2f;

    public IEnumerator<Wait> Execute()
    {
        Loc.Win();
        var bombs = Loc.Grid.FindAssembliesOfType<Bomb>(false).FindAll(static bomb => !bomb.Armor!.IsLocked);
        var (clock, pause) = (Host.Current.Clock, Math.Min(LongestPause, Seconds / bombs.Count));
        var due = clock.Time;
        foreach (var bomb in bombs)
        {
            while (clock.Time < due) yield return Wait.Step;
            // The blast of another one may have been faster.
            if (!bomb.Armor!.IsDestroyed && bomb.Exploader!.SendToExecute(StepQueuePriority.Automatch)) due += pause;
        }
    }
}
