using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Something visible, drawn at its object's place.</summary>
public abstract class Drawable : Layered, IFading
{
    /// <summary>Multiplied with the thing's own colours: white leaves them as they are.</summary>
    public SKColor Colour { get; set; } = SKColors.White;

    public float Alpha { get; set; } = 1;

    /// <summary>Hidden things still play, take room and catch touches; to be gone altogether, a thing is switched off.</summary>
    public bool IsVisible { get; set; } = true;

    /// <summary>Cuts this thing in place of the masks above it, unless it is drawn as a part of a canvas. It may hang anywhere.</summary>
    public Mask? Mask { get; set; }

    /// <summary>How large it is by itself when it may be so wide.</summary>
    public virtual Vector2 NaturalSize(float width = float.PositiveInfinity) => Vector2.Zero;

    /// <summary>Sets a property on which the natural size depends: what is as large as this thing is laid out anew.</summary>
    protected void Remeasure<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        if (Object?.Area is { FitsWidth: true } or { FitsHeight: true }) Object.Host.Layouts.Mark(Object);
    }

    /// <summary>What the brush colours everything with.</summary>
    protected internal virtual SKColor Tint => Colour;

    /// <summary>Draws in the object's own coordinates, except that y grows downward.</summary>
    protected internal abstract void Draw(Brush brush);

    /// <summary>Orders what <see cref="Draw"/> is going to need, when a new view is about to be drawn.</summary>
    protected internal virtual void Rehearse(Brush brush) { }

    protected internal override void OnEnabled() => Object.Host.Renderer.Expect();

    /// <summary>The rectangle to draw in: the object's area, or else one of this size around the object's origin.</summary>
    protected SKRect Room(Vector2 size) =>
        Object.Area is { } area ? Brush.Rectangle(area) : new(-size.X / 2, -size.Y / 2, size.X / 2, size.Y / 2);
}
