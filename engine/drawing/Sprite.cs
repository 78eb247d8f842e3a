using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A picture, in the object's area or, where it has none, around the object's origin.</summary>
public sealed class Sprite : Drawable
{
    Sharpness sharpness;

    /// <summary>The path of the picture, which is read when it is first looked at.</summary>
    public string? Name
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Picture = null;
        }
    }

    public Picture? Picture
    {
        get => field ??= Name is { } name ? Host.One<Content>().Picture(name) : null;
        set
        {
            if (field == value) return;
            Remeasure(ref field, value);
            Object?.Host.Renderer.Expect();
        }
    }

    /// <summary>Room for the picture on an object without an area; unless it is set, the picture's own size.</summary>
    public Vector2? Size { get; set; }

    public SpriteMode Mode { get; set; }

    /// <summary>One of many that lie side by side: it ends on whole pixels, so that no seam is seen.</summary>
    public bool IsTile { get; set; }

    /// <summary>The share of the width that is seen, from the left: a bar that fills up.</summary>
    public float Amount { get; set; } = 1;

    /// <summary>The size of the corners of a stretched picture; unless it is set, what suits the room.</summary>
    public float? Corners { get; set; }

    public override Vector2 NaturalSize(float width = float.PositiveInfinity) => Picture is { } picture
        ? new(picture.Width - picture.Pad.Width, picture.Height - picture.Pad.Height)
        : Vector2.Zero;

    protected internal override void Draw(Brush brush)
    {
        if (Picture is not { } picture || Amount <= 0) return;
        var before = sharpness;
        sharpness.Look(brush);
        var room = Room(Size ?? NaturalSize());
        if (room.Width <= 0 || room.Height <= 0) return;
        switch (Mode)
        {
            case SpriteMode.Auto when picture.Stretches:
                if (Amount < 1) DrawBar(brush, picture, room);
                else DrawStretched(brush, picture, room);
                break;
            case SpriteMode.Auto or SpriteMode.Fit:
                var cut = Amount < 1 ? room with { Right = room.Left + Amount * room.Width } : (SKRect?)null;
                DrawWhole(brush, picture, Whole(picture, room, Math.Min), cut);
                break;
            case SpriteMode.Cover:
                DrawWhole(brush, picture, Whole(picture, room, Math.Max), room);
                break;
            case SpriteMode.Tile:
                Tile(brush, picture, room);
                break;
        }
        if (brush.IsRehearsal) sharpness = before;
    }

    protected internal override void Rehearse(Brush brush) => Draw(brush);

    void DrawWhole(Brush brush, Picture picture, SKRect place, SKRect? cut)
    {
        if (IsTile && cut == null)
        {
            brush.Tile(picture, place);
            return;
        }
        if (brush.Fetch(picture, place, Pixels(place.Width), Pixels(place.Height)) is not { } image) return;
        if (cut is not { } edge)
        {
            brush.Picture(image, place, sharpness.IsExact);
            return;
        }
        brush.Tell(edge, (image.UniqueId, place));
        brush.Place().Save();
        brush.Canvas.ClipRect(edge, antialias: true);
        brush.Picture(image, place, isExact: false);
        brush.Canvas.Restore();
    }

    /// <summary>The visible shape fills the room; its shadow hangs outside.</summary>
    void DrawStretched(Brush brush, Picture picture, SKRect room)
    {
        var corners = Corners ?? picture.CornerScale(room.Width, room.Height);
        var place = WithPad(picture, room, corners);
        if (brush.Fetch(picture, place, Pixels(place.Width), Pixels(place.Height), corners * sharpness.Scale) is { } image)
            brush.Picture(image, place, sharpness.IsExact);
    }

    /// <summary>A bar keeps its round end while it grows; what is shorter than both ends together is cut, not squeezed.</summary>
    void DrawBar(Brush brush, Picture picture, SKRect room)
    {
        var corners = Corners ?? picture.CornerScale(room.Width, room.Height);
        var (length, shortest) = (Amount * room.Width, picture.Slice.Width * corners);
        var bar = WithPad(picture, room with { Right = room.Left + Math.Max(shortest, length) }, corners);
        var scale = corners * sharpness.Scale;
        if (brush.Fetch(picture, bar, Pixels(picture.Width * corners), Pixels(picture.Height * corners)) is not { } image) return;
        var middle = new SKRectI(
            (int)(picture.Slice.Left * scale), (int)(picture.Slice.Top * scale),
            Math.Max((int)(picture.Slice.Left * scale) + 1, image.Width - (int)(picture.Slice.Right * scale)),
            Math.Max((int)(picture.Slice.Top * scale) + 1, image.Height - (int)(picture.Slice.Bottom * scale)));
        brush.Tell(bar, (image.UniqueId, length, middle));
        var canvas = brush.Place();
        canvas.Save();
        if (length < shortest) canvas.ClipRect(bar with { Right = room.Left + length }, antialias: true);
        canvas.Translate(bar.Left, bar.Top);
        canvas.Scale(1 / sharpness.Scale);
        canvas.DrawImageNinePatch(image, middle, new(0, 0, bar.Width * sharpness.Scale, bar.Height * sharpness.Scale), SKFilterMode.Linear,
            brush.Paint);
        canvas.Restore();
    }

    void Tile(Brush brush, Picture picture, SKRect room)
    {
        if (brush.Fetch(picture, room, Pixels(picture.Width), Pixels(picture.Height)) is not { } image) return;
        brush.Tell(room, (image.UniqueId, Amount));
        var canvas = brush.Place();
        canvas.Save();
        canvas.ClipRect(room with { Right = room.Left + Amount * room.Width }, antialias: true);
        for (var y = room.Top; y < room.Bottom; y += picture.Height)
            for (var x = room.Left; x < room.Right; x += picture.Width)
                brush.Picture(image, SKRect.Create(x, y, picture.Width, picture.Height), isExact: false);
        canvas.Restore();
    }

    /// <summary>The visible shape in the middle of the room, as large as fits or as covers it; its shadow may hang outside.</summary>
    static SKRect Whole(Picture picture, SKRect room, Func<float, float, float> choose)
    {
        var pad = picture.Pad;
        var (width, height) = (picture.Width - pad.Width, picture.Height - pad.Height);
        var scale = choose(room.Width / width, room.Height / height);
        return SKRect.Create(
            room.MidX - (width / 2 + pad.Left) * scale, room.MidY - (height / 2 + pad.Top) * scale, picture.Width * scale, picture.Height * scale);
    }

    static SKRect WithPad(Picture picture, SKRect room, float scale) =>
        new(room.Left - picture.Pad.Left * scale, room.Top - picture.Pad.Top * scale, room.Right + picture.Pad.Right * scale,
            room.Bottom + picture.Pad.Bottom * scale);

    /// <summary>Rather a little more than too few, so that tiles side by side leave no gaps wherever they are rounded to.</summary>
    int Pixels(float units) => Math.Max(1, (int)MathF.Ceiling(units * sharpness.Scale - .05f));
}
