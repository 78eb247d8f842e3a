using System.Numerics;
using Engine;
using SkiaSharp;

namespace Desktop;

/// <summary>Seven honey cells that breathe: what the window shows until the game has a view of its own.</summary>
sealed class Greeting : Component
{
    const float Size = 150;

    readonly List<SceneObject> cells = [];

    protected override void OnCreated()
    {
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 3);
            var cell = new SceneObject("Cell", Object) { Position = i == 0 ? Vector2.Zero : new Vector2(cos, sin) * Size * 1.8f };
            Object.Host.Tweens.Number(.9f, 1.05f, 1, size => cell.Scale = new(size), cell).Eased(Ease.InOutSine).After(i * .15f).Repeat(backAndForth: true);
            cells.Add(cell);
        }
    }

    public void Draw(SKCanvas canvas, int width, int height)
    {
        canvas.Clear(new SKColor(0xFF3B2A5E));
        canvas.Translate(width / 2f, height / 2f);
        canvas.Scale(height / 2048f);
        using var paint = new SKPaint { Color = new(0xFFFFB52E), IsAntialias = true };
        foreach (var cell in cells)
        {
            using var path = new SKPathBuilder();
            for (var i = 0; i < 6; i++)
            {
                var (sin, cos) = MathF.SinCos((i + .5f) * MathF.PI / 3);
                var corner = cell.ToWorld(new Vector2(cos, sin) * Size);
                if (i == 0) path.MoveTo(corner.X, -corner.Y);
                else path.LineTo(corner.X, -corner.Y);
            }
            path.Close();
            using var outline = path.Detach();
            canvas.DrawPath(outline, paint);
        }
    }
}
