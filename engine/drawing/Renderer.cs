using SkiaSharp;

namespace Engine;

/// <summary>Draws the scene: everything visible in one order.</summary>
public sealed class Renderer
{
    readonly Host host;
    readonly Brush brush = new();
    readonly DrawingOrder order = new();
    SKPaint? veil;
    bool isNew;

    /// <summary>Veils of this picture: what lies under two equal ones is not the same as under a common one.</summary>
    int veils;
    float scale;

    public Layers Layers => order.Layers;

    /// <summary>How many pictures have been drawn.</summary>
    public long Pictures { get; private set; }

    /// <summary>1 draws images as finely as the window shows them.</summary>
    public float Fineness { get => brush.Fineness; set => brush.Fineness = value; }

    /// <summary>Unless it is told to look, the drawing library doesn't use the fastest instructions of the processor.</summary>
    static Renderer() => SKGraphics.Init();

    internal Renderer(Host host) => this.host = host;

    /// <summary>Draws all that the window shows onto a canvas of its size.</summary>
    /// <param name="changes">Is told where the picture differs from the one that was drawn with it before.</param>
    public void Draw(SKCanvas canvas, Changes? changes = null)
    {
        var screen = host.Screen;
        veils = 0;
        canvas.ResetMatrix();
        canvas.Clear(SKColors.Black);
        canvas.Save();
        brush.Begin(canvas, screen, changes);
        changes?.Begin(new(0, 0, (int)screen.Window.X, (int)screen.Window.Y));
        isNew |= scale != screen.Scale;
        scale = screen.Scale;
        order.Find(host.Scene.Root, withFaded: isNew);
        if (isNew) Rehearse();
        DrawAll();
        changes?.End();
        canvas.Restore();
        Pictures++;
    }

    /// <summary>Something has appeared that may need pictures which nobody has made yet.</summary>
    internal void Expect() => isNew = true;

    /// <summary>The view as a PNG file, as a window of this size would show it.</summary>
    public byte[] Picture(int width, int height)
    {
        var window = host.Screen.Window;
        host.Screen.Resize(width, height);
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        brush.IsPatient = true;
        Draw(surface.Canvas);
        brush.IsPatient = false;
        host.Screen.Resize((int)window.X, (int)window.Y);
        using var image = surface.Snapshot();
        using var file = image.Encode(SKEncodedImageFormat.Png, 100);
        return file.ToArray();
    }

    /// <summary>A view that fades in is nothing at first: then its pictures are made while nobody waits for them.</summary>
    void Rehearse()
    {
        isNew = false;
        brush.IsRehearsal = true;
        DrawAll();
        brush.IsRehearsal = false;
    }

    void DrawAll()
    {
        for (var i = 0; i < order.Count; i++) Draw(order[i]);
    }

    void Draw(DrawingOrder.Entry entry)
    {
        if (entry.Alpha <= 0 && !brush.IsRehearsal) return;
        var canvas = brush.Canvas;
        var saves = canvas.SaveCount;
        brush.Surroundings = 0;
        brush.IsFading = entry.Alpha < 1;
        if (entry.Mask != null)
        {
            canvas.Save();
            Cut(entry.Mask, withOuter: true);
        }
        if (entry.Thing is Drawable drawable) Draw(drawable, entry.Alpha);
        else
        {
            if (entry.Alpha < 1) Veil(entry.Alpha);
            DrawTree(entry.Thing.Object, isTop: true);
        }
        canvas.RestoreToCount(saves);
    }

    /// <summary>Draws what belongs to a canvas, each thing below its children.</summary>
    void DrawTree(SceneObject thing, bool isTop)
    {
        if (!thing.IsActive) return;
        var parts = thing.Parts;
        Mask? mask = null;
        var alpha = 1f;
        foreach (var part in parts)
            if (part is Mask { IsEnabled: true } cut) mask = cut;
            else if (isTop) continue;
            else if (part is Canvas { IsEnabled: true }) return;
            else if (part is Group { IsEnabled: true } group) alpha *= group.Alpha;
        if (alpha <= 0 && !brush.IsRehearsal) return;

        var (saves, outside) = (brush.Canvas.SaveCount, brush.Surroundings);
        if (alpha < 1) Veil(alpha);
        foreach (var part in parts)
            if (part is Drawable { IsEnabled: true, IsVisible: true, HasOwnPlace: false } drawable) Draw(drawable, 1);
        if (mask != null)
        {
            brush.Canvas.Save();
            Cut(mask, withOuter: false);
        }
        foreach (var child in thing.Children) DrawTree(child, isTop: false);
        brush.Canvas.RestoreToCount(saves);
        brush.Surroundings = outside;
    }

    void Draw(Drawable drawable, float alpha)
    {
        alpha *= drawable.Alpha;
        if (alpha <= 0 && !brush.IsRehearsal) return;
        brush.Begin(drawable.Object, drawable);
        brush.Take(drawable.Tint, alpha);
        try
        {
            if (brush.IsRehearsal) drawable.Rehearse(brush);
            else drawable.Draw(brush);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }

    /// <summary>What is drawn from here to the next restore is faded as one picture.</summary>
    void Veil(float alpha)
    {
        if (brush.IsRehearsal) return;
        veil ??= new();
        veil.Color = SKColors.White.WithAlpha((byte)MathF.Round(255 * alpha));
        // In plain pixels: at the place of something that has shrunk to nothing, a layer would stay empty.
        brush.Rest().SaveLayer(veil);
        brush.Surroundings = HashCode.Combine(brush.Surroundings, veil.Color.Alpha, veils++);
    }

    /// <summary>Cuts off what lies outside the mask, and outside those above it when they have not been applied yet.</summary>
    void Cut(Mask mask, bool withOuter)
    {
        for (var up = mask.Object; up != null; up = withOuter ? up.Parent : null)
        {
            if (up.Get<Mask>() is not { IsEnabled: true } cut) continue;
            brush.Go(up);
            var area = Brush.Rectangle(up.Lay());
            brush.Surroundings = HashCode.Combine(brush.Surroundings, brush.Matrix, area, cut.Round);
            if (cut.Round == 0)
            {
                brush.Stand().ClipRect(area, antialias: true);
                continue;
            }
            using var shape = new SKRoundRect(area, cut.Round);
            brush.Stand().ClipRoundRect(shape, antialias: true);
        }
    }
}
