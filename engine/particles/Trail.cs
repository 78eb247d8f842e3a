using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A ribbon that follows the object's way through the world, and thins out towards its end.</summary>
public sealed class Trail : Drawable
{
    const int MostPoints = 64;

    readonly Vector2[] way = new Vector2[MostPoints];
    int next, count;

    /// <summary>How long a point of the way stays visible.</summary>
    public float Seconds { get; set; } = .3f;

    /// <summary>At the object; at its other end the ribbon has none.</summary>
    public float Width { get; set; } = 40;

    /// <summary>Forgets the way so far: for an object that is put somewhere else.</summary>
    public void Clear() => count = 0;

    protected internal override bool IsOrnament => true;

    /// <summary>The ribbon has its colour already.</summary>
    protected internal override SKColor Tint => SKColors.White;

    protected internal override void OnDisabled() => Clear();

    protected internal override void OnLateUpdate()
    {
        if (Object.Host.Clock.Delta == 0) return;
        way[next] = Object.WorldPosition;
        next = (next + 1) % MostPoints;
        count = Math.Min(count + 1, Math.Clamp((int)(Seconds * Clock.StepsPerSecond), 2, MostPoints));
    }

    protected internal override void Draw(Brush brush)
    {
        if (count < 2 || Way(0) == Way(count - 1)) return;
        var scale = MathF.Sqrt(MathF.Abs(Object.WorldMatrix.GetDeterminant()));
        using var ribbon = new SKPathBuilder();
        for (var i = 0; i < count; i++) Edge(i, 1);
        for (var i = count - 1; i >= 0; i--) Edge(i, -1);
        ribbon.Close();
        using var outline = ribbon.Detach();
        var (head, tail) = (Pixel(Way(0)), Pixel(Way(count - 1)));
        using var fade = SKShader.CreateLinearGradient(head, tail, [Colour, Colour.WithAlpha(0)], SKShaderTileMode.Clamp);
        (brush.Paint.Shader, brush.Paint.IsAntialias) = (fade, true);
        brush.TellPixels(outline.Bounds, HashCode.Combine(Object.Host.Clock.Steps, Colour));
        brush.Pixels().DrawPath(outline, brush.Paint);
        brush.Paint.Shader = null;

        void Edge(int i, float side)
        {
            var along = Way(Math.Max(0, i - 1)) - Way(Math.Min(count - 1, i + 1));
            var across = along == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(new(-along.Y, along.X));
            var point = Pixel(Way(i) + across * (side * scale * Width / 2 * (1 - i / (count - 1f))));
            if (i == 0 && side > 0) ribbon.MoveTo(point);
            else ribbon.LineTo(point);
        }

        SKPoint Pixel(Vector2 world)
        {
            var pixel = Vector2.Transform(world, brush.World);
            return new(pixel.X, pixel.Y);
        }
    }

    /// <summary>Where the object was so many steps ago.</summary>
    Vector2 Way(int ago) => way[(next - 1 - ago + 2 * MostPoints) % MostPoints];
}
