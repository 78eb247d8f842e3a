using SkiaSharp;

namespace Engine;

/// <summary>The shapes of laid out letters, ready to be painted at any scale.</summary>
sealed class Outline(TextStyle style, float size) : IDisposable
{
    /// <summary>Widths of strokes and the fall of the shadow, as shares of the size.</summary>
    const float Swell = .052f, Rim = .222f, Shadow = .075f;

    readonly List<(SKPath Letters, float Middle, SKColor? Colour)> parts = [];

    /// <summary>All that is painted lies in here.</summary>
    public SKRect Bounds { get; private set; } = SKRect.Empty;

    public void Add(SKPath letters, float middle, SKColor? colour, Func<float, float>? lower)
    {
        if (lower != null)
        {
            var straight = letters;
            letters = Bow(straight, lower);
            straight.Dispose();
        }
        parts.Add((letters, middle, colour));
        var room = letters.Bounds;
        room.Inflate(Rim * size, Rim * size);
        Bounds = Bounds.IsEmpty ? room : SKRect.Union(Bounds, room);
    }

    public void Draw(SKCanvas canvas, SKColor own)
    {
        if (style.Outline is { } outline)
        {
            // Twice, the lower one as a shadow.
            canvas.Translate(0, Shadow * size);
            foreach (var part in parts) Fill(canvas, part.Letters, Rim, outline);
            canvas.Translate(0, -Shadow * size);
            foreach (var part in parts) Fill(canvas, part.Letters, Rim, outline);
        }
        foreach (var (letters, middle, colour) in parts)
        {
            if (style.Outline == null)
            {
                Fill(canvas, letters, style.Swell, colour ?? own);
                continue;
            }
            using var shine = SKShader.CreateLinearGradient(
                new(0, middle - .3f * size), new(0, middle + .36f * size), [SKColors.White, colour ?? own], SKShaderTileMode.Clamp);
            Fill(canvas, letters, Swell, SKColors.White, shine);
        }
    }

    public void Dispose()
    {
        foreach (var part in parts) part.Letters.Dispose();
    }

    void Fill(SKCanvas canvas, SKPath letters, float swell, SKColor colour, SKShader? shader = null)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = swell * size, StrokeJoin = SKStrokeJoin.Round,
            Color = colour, Shader = shader,
        };
        canvas.DrawPath(letters, paint);
    }

    static SKPath Bow(SKPath letters, Func<float, float> lower)
    {
        SKPoint Lower(SKPoint p) => new(p.X, p.Y + lower(p.X));
        using var bowed = new SKPathBuilder();
        using var steps = letters.CreateRawIterator();
        var p = new SKPoint[4];
        while (steps.Next(p) is var verb && verb != SKPathVerb.Done)
            switch (verb)
            {
                case SKPathVerb.Move: bowed.MoveTo(Lower(p[0])); break;
                case SKPathVerb.Line: bowed.LineTo(Lower(p[1])); break;
                case SKPathVerb.Quad: bowed.QuadTo(Lower(p[1]), Lower(p[2])); break;
                case SKPathVerb.Conic: bowed.ConicTo(Lower(p[1]), Lower(p[2]), steps.ConicWeight()); break;
                case SKPathVerb.Cubic: bowed.CubicTo(Lower(p[1]), Lower(p[2]), Lower(p[3])); break;
                case SKPathVerb.Close: bowed.Close(); break;
            }
        return bowed.Detach();
    }
}
