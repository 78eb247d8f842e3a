using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// What a visible thing draws itself with: the canvas stands at the thing's own place, and the paint has its colour and transparency.
/// </summary>
public sealed class Brush
{
    /// <summary>Part of the window's height. Pictures that are so near to it are made ready before they come into view.</summary>
    const float Near = .5f;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear), Exact = new(SKFilterMode.Nearest);

    readonly Tints tints = new();
    Vector2 window;
    bool isAtPlace;

    /// <summary>Takes the strokes while somebody wants to know what has changed.</summary>
    Changes? changes;

    /// <summary>What is drawing, and whether it has told what it draws by itself.</summary>
    int owner;
    bool isTold;
    int unknown;

    /// <summary>Only what has changed since the last picture is going to be drawn.</summary>
    internal bool IsMending => changes != null && !IsRehearsal;

    internal SKRect Window => new(0, 0, window.X, window.Y);

    /// <summary>A number for all that cuts and fades whatever is drawn now.</summary>
    internal int Surroundings { get; set; }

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

    /// <summary>The share of the window's pixels that images are made for: less is coarser, and takes less memory and time.</summary>
    public float Fineness { get; set; } = 1;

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
        var pixels = Bound(place, Matrix);
        return MathF.Max(MathF.Max(-pixels.Right, pixels.Left - window.X), MathF.Max(-pixels.Bottom, pixels.Top - window.Y));
    }

    /// <param name="isExact">The image has exactly the pixels that it takes, and may be laid on whole ones: that is sharp, and fast.</param>
    public void Picture(SKImage image, SKRect area, bool isExact)
    {
        var corner = Vector2.Transform(new(area.Left, area.Top), Matrix);
        if (isExact && Matrix is { M12: 0, M21: 0, M11: > 0, M22: > 0 })
        {
            Lay(image, new(MathF.Floor(corner.X + .5f), MathF.Floor(corner.Y + .5f)));
            return;
        }
        Tell(area, image.UniqueId);
        Stand();
        Canvas.DrawImage(image, area, Smooth, Paint);
    }

    /// <summary>Draws an image somewhere else than at the thing's place, however it is turned there.</summary>
    /// <param name="place">Leads from the image's pixels to the window's.</param>
    public void Picture(SKImage image, Matrix3x2 place)
    {
        if (changes != null) TellPixels(Bound(new(0, 0, image.Width, image.Height), place), HashCode.Combine(place, image.UniqueId));
        Canvas.SetMatrix(ToSkia(place));
        isAtPlace = false;
        Canvas.DrawImage(image, 0, 0, Smooth, Paint);
    }

    /// <summary>Lays an image on whole pixels of the window.</summary>
    internal void Lay(SKImage image, Vector2 corner)
    {
        if (changes != null) TellPixels(SKRect.Create(corner.X, corner.Y, image.Width, image.Height), HashCode.Combine(corner, image.UniqueId));
        Rest().DrawImage(image, corner.X, corner.Y, Exact, Paint);
    }

    /// <summary>
    /// Direct drawing on the canvas is announced first: else the whole window would be drawn anew for it. The paint
    /// must have its colours by then.
    /// </summary>
    /// <param name="area">In the thing's own coordinates.</param>
    /// <param name="look">Another number whenever it looks different, apart from its place.</param>
    public void Tell<T>(SKRect area, T look)
    {
        isTold = true;
        if (changes != null) TellPixels(Bound(area, Matrix), HashCode.Combine(Matrix, area, look));
    }

    /// <summary>As above, with the area in the window's pixels and a number that stands for the place as well.</summary>
    public void TellPixels(SKRect pixels, int look)
    {
        isTold = true;
        if (changes == null || IsRehearsal) return;
        var filter = Paint.ColorFilter is { } tint ? System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(tint) : 0;
        // Smooth edges reach a little farther, and what has no size at all has strange places.
        var area = new SKRectI(Pixel(pixels.Left - 2, window.X), Pixel(pixels.Top - 2, window.Y), Pixel(pixels.Right + 3, window.X),
            Pixel(pixels.Bottom + 3, window.Y));
        changes.Add(new(owner, HashCode.Combine(look, (uint)Paint.Color, filter, Paint.BlendMode, Surroundings), area));

        static int Pixel(float place, float end) => float.IsNaN(place) ? 0 : (int)Math.Clamp(place, 0, end);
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
            Lay(image, first);
            return;
        }
        if (isUpright) m = new(size.X / area.Width, 0, 0, size.Y / area.Height, 0, 0);
        else if (IsNone(m.M11) && IsNone(m.M22)) m = new(0, size.Y / area.Width, size.X / area.Height, 0, 0, 0);
        else
        {
            Picture(image, area, isExact: false);
            return;
        }
        m.Translation = first - Vector2.Transform(new(area.Left, area.Top), m);
        Tell(area, (image.UniqueId, m));
        Canvas.SetMatrix(ToSkia(m));
        isAtPlace = false;
        Canvas.DrawImage(image, area, Smooth, Paint);
    }

    /// <summary>
    /// The whole pixel nearest to a place. Edges often fall on half pixels, but for the last digit of their calculation: both neighbours must go the
    /// same way there.
    /// </summary>
    Vector2 Snap(float x, float y)
    {
        const float half = .51f;
        var at = Vector2.Transform(new(x, y), Matrix);
        return new(MathF.Floor(at.X + half), MathF.Floor(at.Y + half));
    }

    static bool IsNone(float part) => MathF.Abs(part) < 1e-4f;

    public void Box(SKRect area, float round)
    {
        Tell(area, round);
        Stand();
        // Straight edges end on whole pixels, as those of pictures do: side by side they show no seam.
        Paint.IsAntialias = round > 0 || !(IsNone(Matrix.M12) && IsNone(Matrix.M21));
        if (round > 0) Canvas.DrawRoundRect(area, round, round, Paint);
        else Canvas.DrawRect(area, Paint);
    }

    /// <summary>Puts the canvas at the thing's place, to draw on it directly.</summary>
    public SKCanvas Place()
    {
        TellAll();
        return Stand();
    }

    /// <summary>The canvas in plain pixels, to place things by <see cref="Home"/> or <see cref="World"/>.</summary>
    public SKCanvas Pixels()
    {
        TellAll();
        return Rest();
    }

    internal SKCanvas Stand()
    {
        if (!isAtPlace) Canvas.SetMatrix(ToSkia(Matrix));
        isAtPlace = true;
        return Canvas;
    }

    internal SKCanvas Rest()
    {
        Canvas.ResetMatrix();
        isAtPlace = false;
        return Canvas;
    }

    /// <summary>
    /// For what can't be drawn with the paint: until the result is disposed of, all is drawn aside, and then laid on the canvas with the paint.
    /// </summary>
    public Veil Veil(SKRect room)
    {
        var canvas = Stand();
        var (saves, outside) = (canvas.SaveCount, Surroundings);
        if (Paint is not { Color.Alpha: 255, ColorFilter: null, BlendMode: SKBlendMode.SrcOver })
        {
            Surroundings = HashCode.Combine(outside, (uint)Paint.Color, Paint.BlendMode, owner);
            canvas.SaveLayer(room, Paint);
        }
        return new(this, saves, outside);
    }

    /// <summary>The area in its object's coordinates, with y downward.</summary>
    internal static SKRect Rectangle(Area area)
    {
        var (min, size) = (area.Min, area.Size);
        return new(min.X, -min.Y - size.Y, min.X + size.X, -min.Y);
    }

    internal void Begin(SKCanvas canvas, Screen screen, Changes? changes)
    {
        Canvas = canvas;
        World = screen.WorldToWindow;
        ViewScale = screen.Scale;
        window = screen.Window;
        this.changes = changes;
        Surroundings = 0;
    }

    /// <summary>From here on the thing draws.</summary>
    internal void Begin(SceneObject thing, object drawer)
    {
        Go(thing);
        (owner, isTold) = (System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(drawer), false);
    }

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

    /// <summary>Something draws that nobody knows anything of: it may be anywhere, and look different each time.</summary>
    void TellAll()
    {
        if (!isTold) TellPixels(new(0, 0, window.X, window.Y), unknown++);
    }

    /// <summary>The upright rectangle around an area that may be turned.</summary>
    static SKRect Bound(SKRect area, Matrix3x2 m)
    {
        var middle = Vector2.Transform(new(area.MidX, area.MidY), m);
        var half = new Vector2(MathF.Abs(m.M11) * area.Width + MathF.Abs(m.M21) * area.Height,
            MathF.Abs(m.M12) * area.Width + MathF.Abs(m.M22) * area.Height) / 2;
        return new(middle.X - half.X, middle.Y - half.Y, middle.X + half.X, middle.Y + half.Y);
    }

    internal static SKMatrix ToSkia(Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);
}
