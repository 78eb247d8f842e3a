using SkiaSharp;

namespace Engine;

/// <summary>Filters that multiply every colour with one of their own.</summary>
sealed class Tints
{
    /// <summary>A colour that changes all the time would else fill the memory.</summary>
    const int Most = 256;

    readonly Dictionary<SKColor, SKColorFilter> known = [];

    /// <summary>Null for white, which changes nothing.</summary>
    public SKColorFilter? Find(SKColor colour)
    {
        if (colour == SKColors.White) return null;
        if (known.TryGetValue(colour, out var tint)) return tint;
        if (known.Count == Most) known.Clear();
        return known[colour] = SKColorFilter.CreateBlendMode(colour, SKBlendMode.Modulate);
    }
}
