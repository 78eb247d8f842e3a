namespace Loc.Core.Tools;

/// <summary>Runs what must happen later in the level, and ends with it.</summary>
public sealed class DelayedActionInvoker : LocController
{
    /// <summary>Calls the action after so many seconds of game time, which stands still while the level is paused.</summary>
    public void AddDelayedAction(Action action, float seconds) => Run(Later(action, seconds));

    public void StopAllActions() => StopRoutines();

    static IEnumerator<Wait> Later(Action action, float seconds)
    {
        yield return Wait.Seconds(seconds);
        if (!action.IsOrphan()) action();
    }
}
