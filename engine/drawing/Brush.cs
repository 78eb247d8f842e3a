using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>What a visible thing draws itself with: the canvas stands at the thing's own place, and the paint has its colour and transparency.</summary>
public sealed class Brush
{
    /// <summary>Part of the window's height. Pictures that are so near to it are made ready before they come into view.</summary>
    const float Near = .5f;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear), Exact = new(SKFilterMode.Nearest);

    readonly Tints tints = new();
    Vector2 window;
    bool isAtPlace;

    public SKCanvas Canvas { get; private set; } = null!;

    /// <summary>
    /// Without smooth edges, which pictures don't need and which cost half as much again; shapes switch them on.
    /// It is made when something is drawn, so that other runs need not wait for the drawing library.
    /// </summary>
    public SKPaint Paint => field ??= new();

    /// <summary>Leads from the world to pixels.</summary>
    public Matrix3x2 World { get; private set; }

    /// <summary>Leads from the thing's own coordinates, with y upward as everywhere in the scene, to pixels.</summary>
    public Matrix3x2 Home { get; private set; }

    /// <summary>Pixels that a unit of the whole view takes.</summary>
    public float ViewScale { get; private set; }

    /// <summary>As <see cref="Home"/>, but with y downward, as pictures have it.</summary>
    public Matrix3x2 Matrix { get; private set; }

    /// <summary>Pixels that a unit of the thing takes.</summary>
    public float Scale => MathF.Sqrt(MathF.Abs(Matrix.GetDeterminant()));

    /// <summary>Adds light to what lies below instead of covering it.</summary>
    public bool IsAdditive
    {
        set => Paint.BlendMode = value ? SKBlendMode.Plus : SKBlendMode.SrcOver;
    }

    /// <summary>The whole view comes or goes, and probably grows or shrinks meanwhile.</summary>
    internal bool IsFading { get; set; }

    /// <summary>This one picture is for keeps: what takes a while is waited for.</summary>
    public bool IsPatient { get; internal set; }

    /// <summary>In a rehearsal nothing is drawn: pictures are only ordered, so that all cores make what a new view needs.</summary>
    public bool IsRehearsal { get; internal set; }

    /// <summary>The picture in so many pixels, for this place; null when nothing of it is seen.</summary>
    /// <param name="corners">As for <see cref="Engine.Picture.Sliced"/>; 0 for the whole picture.</param>
    internal SKImage? Fetch(Picture picture, SKRect place, int width, int height, float corners = 0)
    {
        var distance = Distance(place);
        if (distance <= 0 && !IsRehearsal) return corners == 0 ? picture.Image(width, height) : picture.Sliced(width, height, corners);
        if (distance < Near * window.Y) picture.Prepare(width, height, corners);
        return null;
    }

    /// <summary>Whether anything of this place lies in the window.</summary>
    public bool Sees(SKRect place) => Distance(place) <= 0;

    /// <summary>Pixels between the place and the window; 0 or less when it is seen.</summary>
    float Distance(SKRect place)
    {
        var middle = Vector2.Transform(new(place.MidX, place.MidY), Matrix);
        var half = new Vector2(
            MathF.Abs(Matrix.M11) * place.Width + MathF.Abs(Matrix.M21) * place.Height,
            MathF.Abs(Matrix.M12) * place.Width + MathF.Abs(Matrix.M22) * place.Height) / 2;
        var gap = Vector2.Max(-middle - half, middle - half - window);
        return MathF.Max(gap.X, gap.Y);
    }

    /// <param name="isExact">The image has exactly the pixels that it takes, and may be laid on whole ones: that is sharp, and fast.</param>
    public void Picture(SKImage image, SKRect area, bool isExact)
    {
        var corner = Vector2.Transform(new(area.Left, area.Top), Matrix);
        if (isExact && Matrix is { M12: 0, M21: 0, M11: > 0, M22: > 0 })
        {
            Pixels().DrawImage(image, MathF.Floor(corner.X + .5f), MathF.Floor(corner.Y + .5f), Exact, Paint);
            return;
        }
        Place();
        Canvas.DrawImage(image, area, Smooth, Paint);
    }

    /// <summary>Draws an image somewhere else than at the thing's place, however it is turned there.</summary>
    /// <param name="place">Leads from the image's pixels to the window's.</param>
    public void Picture(SKImage image, Matrix3x2 place)
    {
        Canvas.SetMatrix(ToSkia(place));
        isAtPlace = false;
        Canvas.DrawImage(image, 0, 0, Smooth, Paint);
    }

    /// <summary>
    /// Draws a picture whose edges fall on whole pixels, so that neighbouring tiles join without a seam or an overlap. An upright one gets an
    /// image of just so many pixels, which is laid on the canvas as it is.
    /// </summary>
    public void Tile(Picture picture, SKRect area)
    {
        var (first, last) = (Snap(area.Left, area.Top), Snap(area.Right, area.Bottom));
        var size = last - first;
        var m = Matrix;
        var isUpright = IsNone(m.M12) && IsNone(m.M21);
        var pixels = isUpright ? Vector2.Abs(size) : new Vector2(area.Width, area.Height) * Scale;
        if (Fetch(picture, area, Math.Max(1, (int)MathF.Ceiling(pixels.X)), Math.Max(1, (int)MathF.Ceiling(pixels.Y))) is not { } image) return;
        if (isUpright && size is { X: > 0, Y: > 0 })
        {
            Pixels().DrawImage(image, first.X, first.Y, Exact, Paint);
            return;
        }
        if (isUpright) m = new(size.X / area.Width, 0, 0, size.Y / area.Height, 0, 0);
        else if (IsNone(m.M11) && IsNone(m.M22)) m = new(0, size.Y / area.Width, size.X / area.Height, 0, 0, 0);
        else
        {
            Place();
            Canvas.DrawImage(image, area, Smooth, Paint);
            return;
        }
        m.Translation = first - Vector2.Transform(new(area.Left, area.Top), m);
        Canvas.SetMatrix(ToSkia(m));
        isAtPlace = false;
        Canvas.DrawImage(image, area, Smooth, Paint);
    }

    /// <summary>The whole pixel nearest to a place. Edges often fall on half pixels, but for the last digit of their calculation: both neighbours must go the same way there.</summary>
    Vector2 Snap(float x, float y)
    {
        const float half = .51f;
        var at = Vector2.Transform(new(x, y), Matrix);
        return new(MathF.Floor(at.X + half), MathF.Floor(at.Y + half));
    }

    static bool IsNone(float part) => MathF.Abs(part) < 1e-4f;

    public void Box(SKRect area, float round)
    {
        Place();
        Paint.IsAntialias = true;
        if (round > 0) Canvas.DrawRoundRect(area, round, round, Paint);
        else Canvas.DrawRect(area, Paint);
    }

    /// <summary>Puts the canvas at the thing's place, for whoever draws on it directly.</summary>
    public SKCanvas Place()
    {
        if (!isAtPlace) Canvas.SetMatrix(ToSkia(Matrix));
        isAtPlace = true;
        return Canvas;
    }

    /// <summary>The canvas in plain pixels, for whoever places things by <see cref="Home"/> or <see cref="World"/>.</summary>
    public SKCanvas Pixels()
    {
        Canvas.ResetMatrix();
        isAtPlace = false;
        return Canvas;
    }

    /// <summary>For what can't be drawn with the paint: until the result is disposed of, all is drawn aside, and then laid on the canvas with the paint.</summary>
    public Veil Veil(SKRect room)
    {
        var canvas = Place();
        var saves = canvas.SaveCount;
        if (Paint is not { Color.Alpha: 255, ColorFilter: null, BlendMode: SKBlendMode.SrcOver }) canvas.SaveLayer(room, Paint);
        return new(canvas, saves);
    }

    /// <summary>The area in its object's coordinates, with y downward.</summary>
    internal static SKRect Rectangle(Area area)
    {
        var (min, size) = (area.Min, area.Size);
        return new(min.X, -min.Y - size.Y, min.X + size.X, -min.Y);
    }

    internal void Begin(SKCanvas canvas, Screen screen) => (Canvas, World, ViewScale, window) = (canvas, screen.WorldToWindow, screen.Scale, screen.Window);

    internal void Go(SceneObject thing)
    {
        Home = thing.WorldMatrix * World;
        Matrix = Home with { M21 = -Home.M21, M22 = -Home.M22 };
        isAtPlace = false;
    }

    /// <summary>What is drawn from here on has this colour multiplied with its own.</summary>
    public void Take(SKColor colour, float alpha)
    {
        Paint.Color = SKColors.White.WithAlpha((byte)MathF.Round(Math.Clamp(alpha, 0, 1) * colour.Alpha));
        Paint.ColorFilter = tints.Find(colour.WithAlpha(255));
        Paint.IsAntialias = false;
        IsAdditive = false;
    }

    static SKMatrix ToSkia(Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);
}
