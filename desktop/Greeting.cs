using System.Numerics;
using Engine;
using SkiaSharp;

namespace Desktop;

/// <summary>Seven honey cells that breathe, and turn when they are clicked: what the window shows until the game has a view of its own.</summary>
sealed class Greeting : Component
{
    const float Size = 150;

    protected override void OnCreated()
    {
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 3);
            var cell = new SceneObject("Cell", Object) { Position = i == 0 ? Vector2.Zero : new Vector2(cos, sin) * Size * 1.8f };
            cell.Add<Cell>().Colour = new(0xFFFFB52E);
            Object.Host.Tweens.Number(.9f, 1.05f, 1, size => cell.Scale = new(size), cell).Eased(Ease.InOutSine).After(i * .15f).Repeat(backAndForth: true);
        }
    }

    protected override void OnUpdate()
    {
        if (Object.Host.Input.WasPressed) Object.Host.Tweens.Number(Object.Rotation, Object.Rotation + 60, .5f, angle => Object.Rotation = angle, Object);
    }

    sealed class Cell : Drawable
    {
        protected override void Draw(Brush brush)
        {
            using var outline = new SKPathBuilder();
            outline.AddPoly([.. Enumerable.Range(0, 6).Select(corner => new SKPoint(MathF.Sin(corner * MathF.PI / 3), MathF.Cos(corner * MathF.PI / 3))).Select(point => new SKPoint(point.X * Size, point.Y * Size))]);
            using var path = outline.Detach();
            brush.Place().DrawPath(path, brush.Paint);
        }
    }
}
