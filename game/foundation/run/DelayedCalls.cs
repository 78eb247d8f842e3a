namespace Core;

/// <summary>Calls that come later in real time, also while the game is paused.</summary>
public static class DelayedCalls
{
    sealed class Ids
    {
        public int Last;
    }

    /// <summary>Keeps the ids apart from the plain numbers by which other tweens are named.</summary>
    readonly record struct CallId(int Number);

    /// <summary>Returns an id for <see cref="CancelAction"/>. Subscribers that have been destroyed by then are skipped.</summary>
    public static int AddDelayedAction(Action? action, float seconds)
    {
        var id = ++Host.One<Ids>().Last;
        Host.Current.Tweens.Call(seconds, () => action.SafeInvoke()).InRealTime().Named(new CallId(id));
        return id;
    }

    public static void CancelAction(int id) => Host.Current.Tweens.Kill(new CallId(id));
}
