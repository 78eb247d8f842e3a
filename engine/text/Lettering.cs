using SkiaSharp;

namespace Engine;

/// <summary>A text broken into lines and shrunk until it fits its room. Lines break at spaces only, and never at one that binds (U+00A0).</summary>
sealed class Lettering
{
    /// <summary>From line to line, and from a line's middle to its foot, as shares of the size.</summary>
    const float Pitch = 1.24f, HalfCapital = .364f;

    const float SmallestSize = 10;

    /// <summary>Room that is lacking by so little is no reason to shrink.</summary>
    const float Tolerance = .5f;

    readonly Font font = Host.One<Font>();
    readonly string text;
    readonly TextStyle style;

    /// <summary>How far the text reaches before each letter, at size 1.</summary>
    readonly float[] reach;
    readonly List<(int From, int To)> lines;

    public float Size { get; }
    public float Width { get; }
    public float Height => HeightOf(lines.Count, Size);

    public Lettering(string text, TextStyle style, int mostLines, float width, float height)
    {
        (this.text, this.style, reach) = (text, style, new float[text.Length + 1]);
        Measure();
        mostLines = Math.Max(mostLines, text.Count(letter => letter == '\n') + 1);
        (width, height) = (width + Tolerance, height + Tolerance);
        Size = style.Size;
        while (true)
        {
            lines = Break(width / Size);
            if (Size <= SmallestSize || (lines.Count <= mostLines && Widest(lines) * Size <= width && HeightOf(lines.Count, Size) <= height)) break;
            Size--;
        }
        if (lines.Count > 1 && float.IsFinite(width)) lines = Balance(width / Size);
        Width = Widest(lines) * Size;
    }

    /// <param name="align">Where short lines stand: 0 left, 0.5 in the middle, 1 right.</param>
    /// <param name="lower">How much lower the line runs at each x, so that it can follow a ribbon.</param>
    public Outline Shape(Markup markup, float width, float height, float align, Func<float, float>? lower)
    {
        var outline = new Outline(style, Size);
        for (var i = 0; i < lines.Count; i++)
        {
            var (from, to) = lines[i];
            var middle = height / 2 + (i - (lines.Count - 1) / 2f) * Pitch * Size;
            var x = align * (width - WidthOf(from, to) * Size) + style.Edge / 2 * Size;
            for (int start = from, end; start < to; start = end)
            {
                var colour = markup.ColourAt(start);
                for (end = start + 1; end < to && (!markup.HasColours || markup.ColourAt(end) == colour);) end++;
                outline.Add(Letters(start, end, x + (reach[start] - reach[from]) * Size, middle + HalfCapital * Size), middle, colour, lower);
            }
        }
        return outline;
    }

    void Measure()
    {
        var at = 0;
        foreach (var letter in text.EnumerateRunes())
        {
            var next = reach[at] + (letter.Value == '\n' ? 0 : font.Width(letter) + style.Spacing);
            for (var i = 0; i < letter.Utf16SequenceLength; i++) reach[++at] = next;
        }
    }

    static float HeightOf(int lines, float size) => size * (1 + (lines - 1) * Pitch);

    /// <summary>The width of a line at size 1.</summary>
    float WidthOf(int from, int to) => reach[to] - reach[from] - style.Spacing + style.Edge;

    float Widest(List<(int From, int To)> lines)
    {
        var widest = 0f;
        foreach (var (from, to) in lines) widest = Math.Max(widest, WidthOf(from, to));
        return widest;
    }

    List<(int From, int To)> Break(float width)
    {
        var broken = new List<(int, int)>();
        for (int start = 0, end; start <= text.Length; start = end + 1)
        {
            end = Next('\n', start, text.Length);
            var (from, to) = (start, Next(' ', start, end));
            while (to < end)
            {
                var word = Next(' ', to + 1, end);
                if (to > from && WidthOf(from, word) > width)
                {
                    broken.Add((from, to));
                    from = to + 1;
                }
                to = word;
            }
            broken.Add((from, to));
        }
        return broken;
    }

    int Next(char sign, int from, int end) => text.IndexOf(sign, from, end - from) is >= 0 and var found ? found : end;

    /// <summary>The same number of lines, as even as they can be.</summary>
    List<(int From, int To)> Balance(float width)
    {
        var best = lines;
        for (var tried = width * .97f; ; tried *= .97f)
        {
            var even = Break(tried);
            if (even.Count > lines.Count || Widest(even) > tried) return best;
            best = even;
        }
    }

    SKPath Letters(int from, int to, float x, float baseline)
    {
        using var path = new SKPathBuilder();
        foreach (var letter in text.AsSpan(from, to - from).EnumerateRunes())
        {
            font.Draw(letter, path, Size, x, baseline);
            x += (font.Width(letter) + style.Spacing) * Size;
        }
        return path.Detach();
    }
}
