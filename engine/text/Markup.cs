using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Engine;

/// <summary>A text with its tags read and taken out: "color" tags colour what they enclose, all others are dropped.</summary>
public sealed partial class Markup
{
    static readonly Dictionary<string, SKColor> Names = typeof(SKColors).GetFields()
        .Where(field => field.FieldType == typeof(SKColor))
        .ToDictionary(field => field.Name, field => (SKColor)field.GetValue(null)!, StringComparer.OrdinalIgnoreCase);

    /// <summary>The colours that differ from the text's own, each from its letter on; null is the text's own again.</summary>
    readonly List<(int From, SKColor? Colour)> changes = [];

    public string Text { get; }

    public Markup(string source)
    {
        if (!source.Contains('<'))
        {
            Text = source;
            return;
        }
        var (plain, at, outer) = (new StringBuilder(), 0, new Stack<SKColor?>());
        foreach (Match tag in Tag().Matches(source))
        {
            plain.Append(source, at, tag.Index - at);
            at = tag.Index + tag.Length;
            if (tag.Groups["colour"] is { Success: true, Value: var name })
            {
                outer.Push(changes.Count == 0 ? null : changes[^1].Colour);
                changes.Add((plain.Length, Colour(name) ?? outer.Peek()));
            }
            else if (tag.Value.StartsWith("</color", StringComparison.OrdinalIgnoreCase) && outer.TryPop(out var before))
                changes.Add((plain.Length, before));
        }
        Text = plain.Append(source, at, source.Length - at).ToString();
    }

    public bool HasColours => changes.Count > 0;

    public SKColor? ColourAt(int letter) => changes.FindLast(change => change.From <= letter).Colour;

    /// <summary>A colour's name, or its red, green, blue and perhaps alpha in hexadecimal digits.</summary>
    static SKColor? Colour(string text)
    {
        if (Names.TryGetValue(text, out var known)) return known;
        if (!uint.TryParse(text.TrimStart('#'), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var number)) return null;
        return text.Length switch
        {
            7 => new SKColor(number | 0xFF000000),
            9 => new SKColor(number >> 8 | number << 24),
            _ => null,
        };
    }

    [GeneratedRegex("""<color=["']?(?<colour>[^>"']*)["']?>|</?(?:b|i|u|s|size|color)(?:=[^>]*)?>""", RegexOptions.IgnoreCase)]
    private static partial Regex Tag();
}
