using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>The one typeface of all lettering, with the widths of its letters.</summary>
sealed class Font
{
    const float Fine = 100;

    readonly SKTypeface face;
    readonly SKFont ruler;
    readonly Dictionary<Rune, float> widths = [];

    public Font()
    {
        using var file = Host.One<Content>().Open("fonts/Inter-Bold");
        face = (file == null ? null : SKTypeface.FromStream(file)) ?? SKTypeface.Default;
        ruler = At(Fine);
    }

    public SKFont At(float size) => new(face, size) { Subpixel = true, Hinting = SKFontHinting.None };

    /// <summary>How wide a letter is at size 1.</summary>
    public float Width(Rune letter)
    {
        if (widths.TryGetValue(letter, out var width)) return width;
        return widths[letter] = ruler.MeasureText(letter.ToString()) / Fine;
    }
}
