using Engine;
using SkiaSharp;

namespace ContentBuilder.Fonts;

/// <summary>
/// Takes the outlines of all letters out of a typeface. The game draws them itself: with a typeface the drawing library would look through every
/// font of the system first.
/// </summary>
static class Letters
{
    /// <summary>Signs lie in the first two planes.</summary>
    const int End = 0x20000;

    public static byte[] Build(byte[] typeface)
    {
        using var file = new MemoryStream(typeface);
        using var face = SKTypeface.FromStream(file);
        using var font = new SKFont(face, face.UnitsPerEm) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None };
        int[] signs = [0, .. Enumerable.Range(1, End - 1).Where(font.ContainsGlyph)];
        var glyphs = font.GetGlyphs(signs);
        var (strokes, ends) = (new List<short>(), new List<int>());
        foreach (var glyph in glyphs)
        {
            using var outline = font.GetGlyphPath(glyph);
            if (outline != null) Add(outline, strokes);
            ends.Add(strokes.Count);
        }

        using var built = new MemoryStream();
        using var writer = new BinaryWriter(built);
        new LetterFile(face.UnitsPerEm, signs, [.. font.GetGlyphWidths(glyphs).Select(Whole)], [.. ends], [.. strokes]).Write(writer);
        return built.ToArray();
    }

    static void Add(SKPath outline, List<short> strokes)
    {
        using var steps = outline.CreateRawIterator();
        var points = new SKPoint[4];
        while (steps.Next(points) is var verb && verb != SKPathVerb.Done)
        {
            strokes.Add((short)verb);
            ReadOnlySpan<SKPoint> own = verb switch
            {
                SKPathVerb.Move => points.AsSpan(0, 1),
                SKPathVerb.Line => points.AsSpan(1, 1),
                SKPathVerb.Quad => points.AsSpan(1, 2),
                SKPathVerb.Close => [],
                _ =>
                    throw new InvalidDataException($"Letters of this kind of typeface have strokes of the kind {verb}, which the game doesn't know."),
            };
            foreach (var point in own) strokes.AddRange([(short)Whole(point.X), (short)Whole(point.Y)]);
        }
    }

    /// <summary>Designers set points at whole units. The library works outlines out at a size of its own and is always a little off.</summary>
    static int Whole(float units) => (int)MathF.Round(units);
}
