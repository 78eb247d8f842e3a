using SkiaSharp;

namespace Core.UI;

/// <summary>
/// The scenery of a place, as wide as the window: one still picture, and above it what moves. Add it to an object that fills the view, and
/// say which place; for the place of a level, as it looks in the evening:
/// <code>thing.Lay().Fill(); thing.Add(new Scenery { Look = LocationBackground.LookOf(level) with { Light = SceneryLook.Evening } });</code>
/// It fades, grows and sinks with its object.
/// </summary>
public sealed class Scenery : Drawable
{
    SceneryCast? cast;
    StillPicture? wanted, shown;

    public SceneryLook Look
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            cast = null;
        }
    }

    /// <summary>The scene takes part in what happens in the level.</summary>
    public void Begin(LevelMoment moment) => (cast ??= new(Look)).Moments.Begin(moment, Object.Host.Clock.RealTime);

    protected override void Rehearse(Brush brush) => Draw(brush);

    protected override void Draw(Brush brush)
    {
        if (Look.Scene == null) return;
        var screen = Object.Host.Screen;
        var frame = new SceneryFrame((int)screen.Window.X, (int)screen.Window.Y);
        if (wanted == null || (wanted.IsReady || brush.IsPatient) && (wanted.Look != Look || wanted.Frame != frame))
            wanted = Host.One<StillPictures>().Find(Look, frame);
        // While a new one is made the old one stays; only the first is waited for.
        if (!brush.IsRehearsal && (shown == null || wanted.IsReady || brush.IsPatient)) shown = wanted;

        var window = Window(Room(default), screen);
        using var veil = brush.Veil(window);
        if (shown != null && !brush.IsRehearsal) DrawStill(brush, shown.Image, window, frame);
        var place = Matrix3x2.CreateTranslation(frame.Corner) * Matrix3x2.CreateScale(window.Width / frame.Width, window.Height / frame.Height)
            * Matrix3x2.CreateTranslation(window.Left, window.Top) * brush.Matrix;
        cast ??= new(Look);
        cast.Draw(brush, Object.Host.Clock.RealTime, frame.Scale, place);
    }

    /// <summary>
    /// The window in the object's coordinates: around the object as it is around the view, from which it differs only while it moves.
    /// </summary>
    static SKRect Window(SKRect room, Screen screen)
    {
        var grown = room.Height / screen.Size.Y;
        var (size, over) = (screen.Whole * grown, (screen.Whole.Y - screen.Size.Y) / 2 * grown);
        return SKRect.Create(room.MidX - size.X / 2, room.Top - over, size.X, size.Y);
    }

    /// <summary>
    /// One that was made for another window is as high as this one. Where it is too narrow, its edges are drawn out for that moment.
    /// </summary>
    static void DrawStill(Brush brush, SKImage image, SKRect window, SceneryFrame frame)
    {
        brush.Take(SKColors.White, 1);
        var scale = window.Height / image.Height;
        var area = SKRect.Create(window.MidX - image.Width * scale / 2, window.Top, image.Width * scale, window.Height);
        var isFitting = image.Width == frame.Width && image.Height == frame.Height;
        brush.Picture(image, area, isFitting && Math.Abs(brush.Scale * window.Height - frame.Height) < .5f);
        if (isFitting || area.Width >= window.Width) return;
        using var land = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new(SKFilterMode.Linear),
            SKMatrix.CreateScaleTranslation(scale, scale, area.Left, area.Top));
        brush.Tell(window, image.UniqueId);
        brush.Paint.Shader = land;
        brush.Place().DrawRect(new(window.Left, window.Top, area.Left, window.Bottom), brush.Paint);
        brush.Place().DrawRect(new(area.Right, window.Top, window.Right, window.Bottom), brush.Paint);
        brush.Paint.Shader = null;
    }
}
