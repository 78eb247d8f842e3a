namespace Core.UI;

/// <summary>Plays the clips with which its object comes and goes, and reports the end of each exactly once.</summary>
public sealed class AnimationCallback : Component
{
    ClipPlayer animationComponent = null!;
    Action? onFinish;
    bool isPlaying;

    public string animationInName { get; set; } = "";
    public string animationOutName { get; set; } = "";

    /// <summary>The clip that plays now, or nothing.</summary>
    public string currentClipName { get; private set; } = "";

    public void PlayFadeIn(Action? onFinish = null) => PlayAnimation(animationInName, onFinish);

    public void PlayFadeOut(Action? onFinish = null) => PlayAnimation(animationOutName, onFinish);

    /// <summary>Finishes what plays, then plays this. A missing clip ends in the next step.</summary>
    public void PlayAnimation(string animationName, Action? onFinish = null)
    {
        Cancel();
        this.onFinish = onFinish;
        if (!animationComponent.Has(animationName))
        {
            Log.Info($"Clip [{animationName}] is not in the Animation list. Please Drag and drop an animation with that name");
            animationName = ClipPlayer.NoClip;
        }
        currentClipName = animationName;
        isPlaying = true;
        animationComponent.Play(animationName, DispatchCurrentlyPlayedAnimationFinish);
    }

    /// <summary>Goes to the last pose at once and reports the end.</summary>
    public void Cancel()
    {
        if (!isPlaying) return;
        animationComponent.Stop();
        DispatchCurrentlyPlayedAnimationFinish();
    }

    public void DispatchCurrentlyPlayedAnimationFinish()
    {
        animationComponent.Sample(currentClipName, animationComponent.Length(currentClipName));
        var report = onFinish;
        // The callback may start the next clip, whose own callback must then stay.
        (onFinish, currentClipName, isPlaying) = (null, "", false);
        report?.Invoke();
    }

    protected override void OnCreated() => animationComponent = Object.GetOrAdd<ClipPlayer>();
}
