namespace Core.UI;

/// <summary>Leaves the view as it is and only lets the time pass.</summary>
public sealed class InstantTransition : TransitionBase
{
    int call;

    protected override void Play(float duration) => call = DelayedCalls.AddDelayedAction(Finish, duration);

    protected override void Stop() => DelayedCalls.CancelAction(call);
}
