using SkiaSharp;

namespace Loc.View.Animations;

/// <summary>
/// An effect that also moves the piece on which it is played: squeezes it, swells it, and lets it vanish in the flash. Pieces that the
/// rules have taken off the board already are drawn by the effect itself.
/// </summary>
public class ConfiguredDragonBonesAnimation : DragonBonesAnimation
{
    static readonly Pose Unseen = new(Vector2.Zero, Vector2.Zero, 0);

    readonly List<(ElementType Type, int Color)> pieces = [];
    Element? posed;
    int placement;
    bool vanishes, isCovered;

    /// <summary>How the piece was turned that the effect itself draws.</summary>
    public float PieceRotation { get; set; }

    /// <summary>Moves a piece that is still on the board; afterwards it is as before.</summary>
    /// <param name="vanishes">It is not seen any more once the effect has done with it.</param>
    public ConfiguredDragonBonesAnimation Pose(Element element, bool vanishes = false)
    {
        posed = element;
        placement = element.Placement;
        this.vanishes = vanishes;
        isCovered = false;
        SetPose();
        return this;
    }

    /// <summary>Shows two bombs that have met as they swing around each other. One that stays on the board is seen there again afterwards.</summary>
    public ConfiguredDragonBonesAnimation Swing(Element one, Element other)
    {
        foreach (var bomb in (ReadOnlySpan<Element>)[one, other])
        {
            pieces.Add((bomb.Type, bomb.Colorizer?.Color ?? 0));
            if (bomb.Armor!.IsDestroyed) continue;
            Pose(bomb);
            isCovered = true;
        }
        return this;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        SetPose();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        LetGo();
        pieces.Clear();
        PieceRotation = 0;
    }

    protected override void Draw(Brush brush)
    {
        if (Frame < File.Poses.Count)
        {
            var pose = File.Poses[Frame];
            DrawPieces(brush, pose with { Rotation = pose.Rotation + PieceRotation });
        }
        base.Draw(brush);
    }

    void DrawPieces(Brush brush, Pose pose)
    {
        if (Clip.Event != null && Frame >= Clip.EventFrame)
        {
            if (Clip.Born is { } born) DrawPiece(brush, born, Color, pose);
            return;
        }
        if (pieces.Count == 0)
            foreach (var type in Clip.Pieces) pieces.Add((type, Color));
        for (var i = pieces.Count - 1; i >= 0; i--)
            DrawPiece(brush, pieces[i].Type, pieces[i].Color, i == 0 ? pose : pose with { Position = -pose.Position });
    }

    /// <summary>The piece's object may serve another piece by now. What would play for ever ends with its piece.</summary>
    void SetPose()
    {
        if (posed == null) return;
        if (Loops && !(posed.Exists() && posed.Object.IsOn && posed.Placement == placement)) StopAnimation();
        else if (!posed.Exists() || posed.Placement != placement) LetGo();
        else posed.Object.Pose = isCovered ? Unseen : Frame < File.Poses.Count ? File.Poses[Frame] : vanishes ? Unseen : Engine.Pose.None;
    }

    void LetGo()
    {
        if (posed.Exists()) posed.Object.Pose = Engine.Pose.None;
        posed = null;
    }

    void DrawPiece(Brush brush, ElementType type, int color, Pose pose)
    {
        if (Host.One<SpritesPool>().GetElementSprite(type, color) is not { } name) return;
        var picture = Host.One<Content>().Picture(name);
        var reach = Math.Max(picture.Width, picture.Height) * Math.Max(Math.Abs(pose.Scale.X), Math.Abs(pose.Scale.Y));
        brush.Tell(SKRect.Create(pose.Position.X - reach, -pose.Position.Y - reach, 2 * reach, 2 * reach), (name, pose));
        var canvas = brush.Place();
        canvas.Save();
        canvas.Translate(pose.Position.X, -pose.Position.Y);
        canvas.RotateDegrees(-pose.Rotation);
        canvas.Scale(pose.Scale.X, pose.Scale.Y);
        // The same image that pieces on the board have.
        var (width, height, scale) = (picture.Width, picture.Height, brush.Scale / Object.Scale.X);
        var image = picture.Image((int)MathF.Ceiling(width * scale - .05f), (int)MathF.Ceiling(height * scale - .05f));
        canvas.DrawImage(image, SKRect.Create(-width / 2, -height / 2, width, height), new SKSamplingOptions(SKFilterMode.Linear), brush.Paint);
        canvas.Restore();
    }
}
