namespace Loc.View.Animations;

/// <summary>
/// A pooled effect of the board. Each play reports its end exactly once, never inside the call that started it; one that is stopped,
/// or hidden before its end, reports nothing.
/// </summary>
public class DragonBonesAnimation : Drawable
{
    readonly List<Action<string>> frameListeners = [];
    Action? completed;
    AnimationFile? file;
    bool isPlaying;

    public required EffectClip Clip { get; init; }

    /// <summary>The colour of the sweet that it belongs to.</summary>
    public int Color { get; set; }

    /// <summary>False lets the last picture stand when the animation has ended.</summary>
    public bool HideOnComplete { get; set; }

    public int SortingOrder { get => Order; set => Order = value; }

    /// <summary>Plays until it is stopped.</summary>
    protected bool Loops { get; private set; }

    /// <summary>The frame that is seen now.</summary>
    protected int Frame { get; private set; }

    protected AnimationFile File => file ??= Clip.File;

    public void ShowAnimation(Point point, bool loop = false, Action? action = null)
    {
        (Object.Position, Object.Rotation, Object.Scale) = (point.ToVector(), 0, Vector2.One);
        (Frame, isPlaying, Loops, completed, HideOnComplete) = (0, true, loop, action, true);
    }

    public void StopAnimation() => Object.IsOn = false;

    /// <summary>The listener hears the names of the moments that are marked in the animation.</summary>
    public void AddFrameEvent(Action<string> listener) => frameListeners.Add(listener);

    public void RemoveFrameEvent(Action<string> listener) => frameListeners.Remove(listener);

    /// <summary>The level makes its usual effects before it begins, so that none is read while it is played.</summary>
    protected override void OnCreated()
    {
        if (Object.Host.Renderer.Pictures > 0) File.Prepare(Color);
    }

    protected override void OnUpdate()
    {
        if (!isPlaying || Object.Host.Clock.Delta == 0) return;
        Frame++;
        if (Clip.Event is { } name && Frame == Clip.EventFrame) Tell(name);
        if (Frame == Clip.Done && !Loops) Report();
        if (Frame < Clip.Frames) return;
        if (Loops) Frame = 0;
        else End();
    }

    protected override void OnDisabled()
    {
        (isPlaying, completed) = (false, null);
        frameListeners.Clear();
    }

    protected override void Draw(Brush brush) => Host.One<AnimationFrames>().Draw(brush, File, Frame, Color);

    void Tell(string name)
    {
        for (var i = frameListeners.Count - 1; i >= 0; i--) frameListeners[i](name);
    }

    void Report()
    {
        var action = completed;
        completed = null;
        action.SafeInvoke();
    }

    void End()
    {
        isPlaying = false;
        if (HideOnComplete) Object.IsOn = false;
    }
}
