namespace Loc.View.Elements;

/// <summary>What is drawn over a piece while it waits.</summary>
public sealed class IdleAnimation : Drawable
{
    public AnimationFile? File { get; set; }

    public int Frame { get; set; }

    /// <summary>The colour of the piece.</summary>
    public int Color { get; set; }

    protected override void Draw(Brush brush)
    {
        if (File != null) Host.One<AnimationFrames>().Draw(brush, File, Frame, Color);
    }
}
