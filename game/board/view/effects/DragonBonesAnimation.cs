namespace Loc.View.Animations;

/// <summary>
/// A pooled effect of the board. A routine that waits for one of its moments goes on at the latest when it has ended, been stopped, or been taken for
/// another play: nothing hangs on what is only there to be seen.
/// </summary>
public class DragonBonesAnimation : Drawable
{
    AnimationFile? file;
    bool isPlaying;
    int plays;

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

    /// <summary>Until the effect has done its part.</summary>
    public Wait Ended => Passes(Clip.Done);

    /// <summary>Until the marked moment, or the end where the animation has none of this name.</summary>
    public Wait Reaches(string moment) => Passes(moment == Clip.Event ? Clip.EventFrame : Clip.Done);

    public void ShowAnimation(Point point, bool loop = false)
    {
        (Object.Position, Object.Rotation, Object.Scale) = (point.ToVector(), 0, Vector2.One);
        Frame = 0;
        isPlaying = true;
        Loops = loop;
        HideOnComplete = true;
        plays++;
    }

    public void StopAnimation() => Object.IsOn = false;

    /// <summary>The level makes its usual effects before it begins, so that none is read while it is played.</summary>
    protected override void OnCreated()
    {
        if (Object.Host.Renderer.Pictures > 0) File.Prepare(Color);
    }

    protected override void OnUpdate()
    {
        if (!isPlaying || Object.Host.Clock.Delta == 0) return;
        Frame++;
        if (Frame < Clip.Frames) return;
        if (Loops) Frame = 0;
        else End();
    }

    protected override void OnDisabled() => isPlaying = false;

    protected override void Draw(Brush brush)
    {
        var isBetween = Clip.IsCalm && !Object.Host.Clock.IsOnBeat;
        Host.One<AnimationFrames>().Draw(brush, File, isBetween ? Math.Max(0, Frame - 1) : Frame, Color);
    }

    Wait Passes(int frame)
    {
        var own = plays;
        return Wait.Until(() => Frame >= frame || !isPlaying || plays != own);
    }

    void End()
    {
        isPlaying = false;
        if (HideOnComplete) Object.IsOn = false;
    }
}
