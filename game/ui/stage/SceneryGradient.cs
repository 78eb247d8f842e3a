using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace Core.UI;

/// <summary>Colours that pass into each other, each at its place.</summary>
sealed record SceneryGradient(SKColor[] Colours, float[] Places)
{
    /// <summary>Reads "#AARRGGBB place #AARRGGBB place".</summary>
    public static SceneryGradient? Read(XElement? element)
    {
        if (element?.Word("colours")?.Split(' ') is not { } words) return null;
        var (colours, places) = (new SKColor[words.Length / 2], new float[words.Length / 2]);
        for (var i = 0; i < colours.Length; i++)
            (colours[i], places[i]) = (SKColor.Parse(words[2 * i]), float.Parse(words[2 * i + 1], CultureInfo.InvariantCulture));
        return new(colours, places);
    }

    /// <summary>The gradient along a line that leads from place 0 to the last one.</summary>
    public SKShader Along(SKPoint from, SKPoint to) =>
        SKShader.CreateLinearGradient(from, to, Colours, [.. Places.Select(place => place / Places[^1])], SKShaderTileMode.Clamp);

    public float Length => Places[^1];
}
