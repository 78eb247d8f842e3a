using SkiaSharp;

namespace Loc.View.Animations;

/// <summary>
/// An effect that also moves the piece on which it is played: squeezes it, swells it, and lets it vanish in the flash. A piece that the
/// rules have taken off the board already is drawn by the effect itself.
/// </summary>
public class ConfiguredDragonBonesAnimation : DragonBonesAnimation
{
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    SceneObject? posed;
    bool vanishes;

    /// <summary>The piece that the effect begins with, where it brings one of its own.</summary>
    public ElementType Piece { get; init; } = ElementType.Null;

    /// <summary>Moves a piece that is still on the board; afterwards it is as before.</summary>
    /// <param name="vanishes">It is not seen any more once the effect has done with it.</param>
    public void Pose(Element element, bool vanishes) => (posed, this.vanishes) = (element.Object, vanishes);

    protected override void OnUpdate()
    {
        if (posed.Exists()) posed.Scale = Frame < File.Poses.Count ? File.Poses[Frame].Scale : vanishes ? Vector2.Zero : Vector2.One;
        base.OnUpdate();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (posed.Exists()) posed.Scale = Vector2.One;
        posed = null;
    }

    protected override void Draw(Brush brush)
    {
        if (Frame < File.Poses.Count && Host.One<SpritesPool>().GetElementSprite(Piece, Color) is { } picture)
            DrawPiece(brush, Host.One<Content>().Picture(picture), File.Poses[Frame]);
        base.Draw(brush);
    }

    static void DrawPiece(Brush brush, Picture picture, Pose pose)
    {
        var canvas = brush.Place();
        canvas.Save();
        canvas.Translate(pose.Position.X, -pose.Position.Y);
        canvas.RotateDegrees(-pose.Rotation);
        canvas.Scale(pose.Scale.X, pose.Scale.Y);
        var (width, height, scale) = (picture.Width, picture.Height, brush.ViewScale);
        var image = picture.Image((int)MathF.Ceiling(width * scale), (int)MathF.Ceiling(height * scale));
        canvas.DrawImage(image, SKRect.Create(-width / 2, -height / 2, width, height), Smooth, brush.Paint);
        canvas.Restore();
    }
}
