namespace Core.UI;

/// <summary>Plays the view's own clips, whose length counts.</summary>
public sealed class AnimateTransition : TransitionBase
{
    AnimationCallback? clips;

    protected override void Play(float duration)
    {
        clips = View.Object.Get<AnimationCallback>();
        if (clips == null) DelayedCalls.AddDelayedAction(Finish, 0);
        else if (IsShowing) clips.PlayFadeIn(Finish);
        else clips.PlayFadeOut(Finish);
    }

    /// <summary>The clip goes to its last pose; the report that comes with it finds the transition still running.</summary>
    protected override void Stop() => clips?.Cancel();
}
