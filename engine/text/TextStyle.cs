using SkiaSharp;

namespace Engine;

/// <summary>
/// A kind of lettering. With an outline it is display lettering, chubby letters that run from white down to the colour; without one it
/// is plain text in the colour.
/// </summary>
/// <param name="Size">The height that a line takes, in units.</param>
public sealed record TextStyle(float Size, SKColor Colour, SKColor? Outline = null)
{
    static readonly SKColor Honey = new(0xFFFFE39A), Plum = new(0xFF3B1A66), Ink = new(0xFF4B2579);

    public static TextStyle Title { get; } = new(92, Honey, Plum);
    public static TextStyle Button { get; } = new(88, Honey, Plum);
    public static TextStyle Number { get; } = new(50, Honey, Plum);
    public static TextStyle Body { get; } = new(46, Ink);
    public static TextStyle Label { get; } = new(44, Ink);
    public static TextStyle Small { get; } = new(34, Ink);

    /// <summary>The style that layouts call by this name, such as "title"; the label's for an unknown one.</summary>
    public static TextStyle Of(string? name) => name switch
    {
        "title" => Title,
        "button" => Button,
        "number" => Number,
        "body" => Body,
        "small" => Small,
        _ => Label,
    };

    /// <summary>How much thicker than drawn the strokes of plain text are, as a share of the size.</summary>
    internal float Swell { get; private init; } = .02f;

    /// <summary>The same plain text in a heavier weight.</summary>
    public TextStyle Bold => this with { Swell = .055f };

    /// <summary>The same lettering with an outline in this colour.</summary>
    public TextStyle Outlined(SKColor colour) => this with { Outline = colour, Colour = Honey };

    /// <summary>Between two letters, as a share of the size.</summary>
    internal float Spacing => Outline == null ? .01f : .05f;

    /// <summary>What swelling and outline add to the width of a line.</summary>
    internal float Edge => Outline == null ? .02f : .22f;
}
