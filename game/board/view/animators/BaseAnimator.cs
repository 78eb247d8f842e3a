namespace Loc.View.Elements;

/// <summary>Keeps a piece alive while it rests: its picture moves a little, each piece at a time of its own.</summary>
public abstract class BaseAnimator : ElementContextBehaviour
{
    /// <summary>Seconds until the movement begins again.</summary>
    protected abstract float Round { get; }

    /// <param name="share">How much of the round has passed, 0 to 1.</param>
    protected abstract Pose At(float share);

    protected override void OnUpdate()
    {
        if (!Added) return;
        var start = .37 * Element.Point.X + .61 * Element.Point.Y;
        Element.Renderer.Picture.Pose = At((float)((Object.Host.Clock.Time / Round + start) % 1));
    }

    /// <summary>Goes up and down between -1 and 1, so many times in a round.</summary>
    protected static float Wave(float share, int times = 1) => MathF.Sin(share * times * MathF.Tau);
}
