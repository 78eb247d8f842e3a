namespace Loc.View.Animations;

/// <summary>
/// Plays an animation on its object. Each play reports its end exactly once, never inside the call that started it;
/// one that is stopped, or hidden before its end, reports nothing.
/// </summary>
public class DragonBonesAnimation : LocContextBehaviour
{
    readonly List<Action<string>> frameListeners = [];
    Action? oneShotCompleteActions;
    float time;
    bool isPlaying, loops;

    public EffectClip Clip { get; set; } = EffectClip.None;

    /// <summary>False lets the last picture stand when the animation has ended.</summary>
    public bool HideOnComplete { get; set; } = true;

    public int SortingOrder { get; set; }

    public void ShowAnimation(Point point, bool loop = false, Action? action = null)
    {
        (Object.Position, Object.Rotation, Object.Scale) = (point.ToVector(), 0, Vector2.One);
        ShowAnimation(loop, action);
    }

    /// <summary>Plays where the object stands.</summary>
    public void ShowAnimation(bool loop = false, Action? action = null)
    {
        (time, isPlaying, loops) = (0, true, loop);
        oneShotCompleteActions += action;
    }

    public void StopAnimation()
    {
        Forget();
        Object.IsOn = false;
    }

    /// <summary>The listener hears the names of the moments that are marked in the animation.</summary>
    public void AddFrameEvent(Action<string> listener) => frameListeners.Add(listener);

    public void RemoveFrameEvent(Action<string> listener) => frameListeners.Remove(listener);

    protected override void OnUpdate()
    {
        if (!isPlaying) return;
        var before = time;
        time += Host.Current.Clock.Delta;
        if (Clip.Event is { } name && before < Clip.EventTime && time >= Clip.EventTime) Tell(name);
        if (time < Clip.Seconds) return;
        if (loops && Clip.Seconds > 0) time -= Clip.Seconds;
        else Complete();
    }

    /// <summary>A pooled animation must never call its former owner.</summary>
    protected override void OnDisabled() => Forget();

    void Tell(string name)
    {
        for (var i = frameListeners.Count - 1; i >= 0; i--) frameListeners[i](name);
    }

    void Complete()
    {
        isPlaying = false;
        var actions = oneShotCompleteActions;
        oneShotCompleteActions = null;
        actions.SafeInvoke();
        if (HideOnComplete && !isPlaying) Object.IsOn = false;
    }

    void Forget()
    {
        isPlaying = false;
        oneShotCompleteActions = null;
        frameListeners.Clear();
    }
}
