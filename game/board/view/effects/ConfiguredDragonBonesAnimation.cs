using SkiaSharp;

namespace Loc.View.Animations;

/// <summary>
/// An effect that also moves the piece on which it is played: squeezes it, swells it, and lets it vanish in the flash. Pieces that the
/// rules have taken off the board already are drawn by the effect itself.
/// </summary>
public class ConfiguredDragonBonesAnimation : DragonBonesAnimation
{
    static readonly Pose Unseen = new(Vector2.Zero, Vector2.Zero, 0);

    Element? posed;
    int placement;
    bool vanishes;

    /// <summary>Moves a piece that is still on the board; afterwards it is as before.</summary>
    /// <param name="vanishes">It is not seen any more once the effect has done with it.</param>
    public void Pose(Element element, bool vanishes = false)
    {
        (posed, placement, this.vanishes) = (element, element.Placement, vanishes);
        SetPose();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        SetPose();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (posed.Exists()) posed.Object.Pose = Engine.Pose.None;
        posed = null;
    }

    protected override void Draw(Brush brush)
    {
        if (Frame < File.Poses.Count)
        {
            var (pose, (first, second)) = (File.Poses[Frame], Clip.Cast(Frame));
            if (second is { } partner) DrawPiece(brush, partner, pose with { Position = -pose.Position });
            if (first is { } piece) DrawPiece(brush, piece, pose);
        }
        base.Draw(brush);
    }

    /// <summary>The piece's object may serve another piece by now.</summary>
    void SetPose()
    {
        if (posed == null) return;
        if (!posed.Exists() || posed.Placement != placement) posed = null;
        else posed.Object.Pose = Frame < File.Poses.Count ? File.Poses[Frame] : vanishes ? Unseen : Engine.Pose.None;
    }

    void DrawPiece(Brush brush, ElementType type, Pose pose)
    {
        if (Host.One<SpritesPool>().GetElementSprite(type, Color) is not { } name) return;
        var picture = Host.One<Content>().Picture(name);
        var canvas = brush.Place();
        canvas.Save();
        canvas.Translate(pose.Position.X, -pose.Position.Y);
        canvas.RotateDegrees(-pose.Rotation);
        canvas.Scale(pose.Scale.X, pose.Scale.Y);
        var (width, height, scale) = (picture.Width, picture.Height, brush.ViewScale);
        var image = picture.Image((int)MathF.Ceiling(width * scale), (int)MathF.Ceiling(height * scale));
        canvas.DrawImage(image, SKRect.Create(-width / 2, -height / 2, width, height), new SKSamplingOptions(SKFilterMode.Linear), brush.Paint);
        canvas.Restore();
    }
}
