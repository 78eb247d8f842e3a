namespace Core;

/// <summary>Runs routines for code that has no component of its own.</summary>
[Spare]
public sealed class CoroutinerSingleton : MonoSingleton<CoroutinerSingleton>
{
    /// <summary>Calls the action after so many seconds of real time, also while the game is paused.</summary>
    public Routine AddDelayedAction(Action? action, float seconds) => Run(Delay(action, seconds));

    public Routine AddCoroutine(IEnumerator<Wait> routine) => Run(routine);

    public void CancelCoroutine(Routine routine) => routine.Stop();

    static IEnumerator<Wait> Delay(Action? action, float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        action?.Invoke();
    }
}
