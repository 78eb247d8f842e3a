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
        var pairs = words.Chunk(2).ToList();
        return new([.. pairs.Select(static pair => SKColor.Parse(pair[0]))], [.. pairs.Select(static pair => float.Parse(pair[1], CultureInfo.InvariantCulture))]);
    }

    /// <summary>The gradient along a line that leads from place 0 to the last one.</summary>
    public SKShader Along(SKPoint from, SKPoint to) => SKShader.CreateLinearGradient(from, to, Colours, [.. Places.Select(place => place / Places[^1])], SKShaderTileMode.Clamp);

    public float Length => Places[^1];
}
