/*
 * Remembers the colour and scale of what lies below its object each time it is enabled, and uses
 * that record to undo a press. A press multiplies the current colours by fadeColor and sets the
 * scales from the recorded ones; a release, or the pointer leaving the button, writes the record
 * back.
 */
using SkiaSharp;

namespace Core.UI;

/// <summary>Darkens and shrinks what lies on a button while it is pressed.</summary>
public sealed class ButtonContentFader : Component
{
    readonly Dictionary<Drawable, SKColor> colors = [];
    readonly Dictionary<Sprite, Vector2> scales = [];
    Button button = null!;

    public SKColor fadeColor { get; set; } = new(128, 128, 128);

    public float imageScale { get; set; } = .9f;

    public void OnPointerDown()
    {
        // Only the press asks this. ResetGraphic doesn't, so a button that becomes unusable while
        // it is held still gets its look back.
        if (!button.IsUsable) return;
        Foreach<Drawable>(graphic => graphic.Colour = Multiply(graphic.Colour, fadeColor));
        foreach (var (image, scale) in scales) image.Object.Scale = scale * imageScale;
    }

    public void ResetGraphic()
    {
        foreach (var (graphic, color) in colors) graphic.Colour = color;
        foreach (var (image, scale) in scales) image.Object.Scale = scale;
    }

    /// <summary>Everything of this kind below the object, in the order of the tree, but not on the object itself.</summary>
    public void Foreach<T>(Action<T> action) where T : Component
    {
        foreach (var found in Object.AllBelow<T>(inactive: true))
            if (found.Object != Object) action(found);
    }

    protected override void OnCreated()
    {
        button = Object.GetOrAdd<Button>();
        button.Pressed += OnPointerDown;
        button.Released += ResetGraphic;
        button.Exited += ResetGraphic;
    }

    protected override void OnEnabled()
    {
        colors.Clear();
        scales.Clear();
        Foreach<Drawable>(graphic => colors[graphic] = graphic.Colour.WithAlpha(255));
        Foreach<Sprite>(image => scales[image] = image.Object.Scale);
    }

    /// <summary>
    /// Works by channel, with 255 as one whole: 200 under a fade of 128 becomes 25600 / 255 = 100.
    /// </summary>
    static SKColor Multiply(SKColor one, SKColor other) => new(
        (byte)(one.Red * other.Red / 255), (byte)(one.Green * other.Green / 255),
        (byte)(one.Blue * other.Blue / 255), (byte)(one.Alpha * other.Alpha / 255));
}
