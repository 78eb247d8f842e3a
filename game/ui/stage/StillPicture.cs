using SkiaSharp;

namespace Core.UI;

/// <summary>
/// Sky, land and all that stands still, as one picture of the window's size. It is put together on other threads, and its parts are let go then.
/// </summary>
sealed class StillPicture
{
    /// <summary>A thing in the picture. Its place leads from the picture's units, counted from its middle, to the scene's.</summary>
    readonly record struct Piece(Picture Picture, Matrix3x2 Place, float Alpha = 1);

    /// <summary>A part of the land, and the pixels between which it is seen.</summary>
    readonly record struct Ground(Picture Picture, float Left, int From, int To);

    /// <summary>How far a lamp shines, in its radii, and how strong it still is at a part of the way.</summary>
    const float Shine = 1.2f, Half = .4f, HalfStrength = .35f;

    const float SkyMiddle = SceneryFrame.MiddleWidth / 2;

    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    readonly SceneryLight light;
    readonly Picture? sky, sun;
    readonly Vector2 sunPlace;
    readonly List<Ground> grounds = [];
    readonly List<Piece> things = [];
    readonly List<SceneryLamp> lamps;
    readonly Task<SKImage> image;

    public StillPicture(SceneryLook look, SceneryFrame frame)
    {
        (Look, Frame) = (look, frame);
        var table = Host.One<SceneryTable>();
        var scene = table.Scenes[look.Scene].Value;
        light = table.Lights[look.Light];
        var content = Host.One<Content>();
        if (scene.Sky != null)
            sky = content.Picture(light.Sky == null ? scene.Sky : look.Light == "night" && scene.Night != null ? scene.Night : light.Sky);
        if (light.Sun != null && scene.Sky != null) (sun, sunPlace) = (content.Picture(light.Sun), scene.Sun);
        AddLand(content, scene.Ground);
        foreach (var put in scene.Puts)
            if (put.Moments == null && put.IsIn(look))
                foreach (var part in put.StillParts)
                    things.Add(
                        new(part.Picture, Matrix3x2.CreateScale(part.Scale) * Matrix3x2.CreateTranslation(part.At) * put.Place(default), put.Alpha));
        lamps = scene.AllLamps(look);
        image = Task.Run(Paint);
    }

    public SceneryLook Look { get; }
    public SceneryFrame Frame { get; }

    /// <summary>The ground alone fills the window, as on the title view: nothing needs to be put together.</summary>
    bool IsOnlyGround => sky == null && grounds.Count == 1 && things.Count == 0 && light is { Wash: null, Lamps: null }
        && (Size(grounds[0].Picture.Width), Size(grounds[0].Picture.Height)) == (Frame.Width, Frame.Height);

    public bool IsReady => image.IsCompleted;

    /// <summary>Waits until the picture is ready.</summary>
    public SKImage Image => image.GetAwaiter().GetResult();

    /// <summary>The land goes on to both sides as far as the window does.</summary>
    void AddLand(Content content, string name)
    {
        var (left, right) = (0f, SceneryFrame.MiddleWidth);
        var (from, to) = (Pixel(left), Pixel(right));
        grounds.Add(new(content.Picture(name), left, Math.Max(0, from), Math.Min(Frame.Width, to)));
        foreach (var end in (string[])["", "-end"])
        {
            if (from <= 0 && to >= Frame.Width) return;
            var (one, other) = (content.Picture($"{name}-left{end}"), content.Picture($"{name}-right{end}"));
            // Under an open sky two pictures must not lie over each other, so each ends where the next begins.
            left += SceneryFrame.Overlap - one.Width;
            grounds.Add(new(one, left, Math.Max(0, Pixel(left)), from));
            grounds.Add(new(other, right - SceneryFrame.Overlap, to, Math.Min(Frame.Width, Pixel(right - SceneryFrame.Overlap + other.Width))));
            right += other.Width - SceneryFrame.Overlap;
            (from, to) = (Pixel(left), Pixel(right));
        }
    }

    int Pixel(float x) => Whole(Frame.Corner.X + x * Frame.Scale);

    /// <summary>Rounds halves always upward, so that a picture that is moved by whole pixels is as wide as before.</summary>
    static int Whole(float pixels) => (int)MathF.Floor(pixels + .5f);

    SKImage Paint()
    {
        if (IsOnlyGround) return grounds[0].Picture.Copy(Frame.Width, Frame.Height);
        using var surface = SKSurface.Create(new SKImageInfo(Frame.Width, Frame.Height, SKImageInfo.PlatformColorType, SKAlphaType.Opaque));
        var canvas = surface.Canvas;
        var parts = Parts().ToList();
        var images = new SKImage[parts.Count];
        Parallel.For(0, images.Length, i => images[i] = parts[i].Picture.Copy(parts[i].Width, parts[i].Height));
        var next = 0;
        canvas.Clear(SKColors.Black);
        using var paint = new SKPaint();
        if (sky != null) DrawPiece(canvas, images[next++], new(sky, Matrix3x2.CreateTranslation(SkyMiddle, sky.Height / 2)), paint);
        if (sun != null) DrawPiece(canvas, images[next++], new(sun, Matrix3x2.CreateTranslation(sunPlace)), paint);
        canvas.ResetMatrix();
        canvas.SaveLayer();
        foreach (var ground in grounds)
        {
            var corner = new SKPoint(Pixel(ground.Left), Frame.Corner.Y);
            canvas.Save();
            canvas.ClipRect(new(ground.From, 0, ground.To, Frame.Height));
            canvas.DrawImage(images[next++], corner, smooth);
            canvas.Restore();
        }
        foreach (var thing in things) DrawPiece(canvas, images[next++], thing, paint);
        canvas.SetMatrix(ToSkia(Frame.ToPixels));
        Wash(canvas);
        canvas.Restore();
        canvas.SetMatrix(ToSkia(Frame.ToPixels));
        if (light.Lamps is { } colour) lamps.ForEach(lamp => Shed(canvas, lamp, colour));
        Shade(canvas);
        foreach (var image in images) image.Dispose();
        return surface.Snapshot();
    }

    /// <summary>All pictures in the order in which they are drawn, and their size in pixels.</summary>
    IEnumerable<(Picture Picture, int Width, int Height)> Parts()
    {
        if (sky != null) yield return Sized(sky);
        if (sun != null) yield return Sized(sun);
        // Each reaches to the very pixel at which the next one begins.
        foreach (var (picture, left, _, _) in grounds) yield return (picture, Pixel(left + picture.Width) - Pixel(left), Size(picture.Height));
        foreach (var thing in things) yield return Sized(thing.Picture, MathF.Sqrt(MathF.Abs(thing.Place.GetDeterminant())));
    }

    (Picture Picture, int Width, int Height) Sized(Picture picture, float scale = 1) =>
        (picture, Size(picture.Width * scale), Size(picture.Height * scale));

    int Size(float units) => Math.Max(1, Whole(units * Frame.Scale));

    void DrawPiece(SKCanvas canvas, SKImage image, Piece piece, SKPaint paint)
    {
        var (width, height) = (piece.Picture.Width, piece.Picture.Height);
        canvas.SetMatrix(ToSkia(piece.Place * Frame.ToPixels));
        paint.Color = SKColors.White.WithAlpha((byte)MathF.Round(255 * piece.Alpha));
        canvas.DrawImage(image, new SKRect(-width / 2, -height / 2, width / 2, height / 2), smooth, paint);
    }

    void Wash(SKCanvas canvas)
    {
        if (light.Wash is not { } wash) return;
        using var shader = wash.Along(new(0, 0), new(0, wash.Length));
        using var paint = new SKPaint { Shader = shader, IsDither = true, BlendMode = light.WashBlend };
        canvas.DrawPaint(paint);
    }

    static void Shed(SKCanvas canvas, SceneryLamp lamp, SKColor colour)
    {
        var (middle, reach) = (new SKPoint(lamp.Place.X, lamp.Place.Y), lamp.Radius * Shine);
        using var shader = SKShader.CreateRadialGradient(middle, reach,
            [colour, colour.WithAlpha((byte)(colour.Alpha * HalfStrength)), colour.WithAlpha(0)], [0, Half, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true, BlendMode = SKBlendMode.Screen };
        canvas.DrawCircle(middle, reach, paint);
    }

    void Shade(SKCanvas canvas)
    {
        if (light.Shade is not { } shade || grounds.Count == 1) return;
        Side(0, -shade.Length);
        Side(SceneryFrame.MiddleWidth, SceneryFrame.MiddleWidth + shade.Length);

        void Side(float from, float to)
        {
            using var shader = shade.Along(new(from, 0), new(to, 0));
            using var paint = new SKPaint { Shader = shader, IsDither = true };
            var far = to + (to - from);
            canvas.DrawRect(new(Math.Min(from, far), -SceneryFrame.MiddleHeight, Math.Max(from, far), 2 * SceneryFrame.MiddleHeight), paint);
        }
    }

    static SKMatrix ToSkia(Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);
}
