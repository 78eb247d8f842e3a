/*
 * Gives typed access to the text attributes that ViewReader collected for an element, with a
 * standard for what is missing and a FormatException for numbers that cannot be parsed.
 */
using System.Globalization;

namespace Engine;

/// <summary>One element of a layout file, with its shared parts put in place.</summary>
sealed class ViewElement(string kind, IReadOnlyDictionary<string, string> attributes, IReadOnlyList<ViewElement> children)
{
    public string Kind => kind;
    public IReadOnlyList<ViewElement> Children => children;

    public string Name => this["name"] ?? kind;

    public string? this[string attribute] => attributes.GetValueOrDefault(attribute);

    /// <summary>
    /// Only the exact text "true" means yes; "True" or "1" means no, even where the standard is
    /// true.
    /// </summary>
    public bool Is(string attribute, bool standard) => this[attribute] is { } value ? value == "true" : standard;

    /// <summary>
    /// The standard replaces only a missing attribute; one that is present but empty gives 0.
    /// </summary>
    public float Number(string attribute, float standard = 0) => this[attribute] is null ? standard : Numbers(attribute, 1)[0];

    /// <summary>Several numbers; one alone stands for all of them, missing ones are 0.</summary>
    public float[] Numbers(string attribute, int count)
    {
        var numbers = new float[count];
        if (this[attribute] is not { } text) return numbers;
        var given = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < count && i < given.Length; i++)
            if (!float.TryParse(given[i], CultureInfo.InvariantCulture, out numbers[i])) throw Wrong(attribute);
        // Asked for four, "8" becomes 8 8 8 8 and "8 4" becomes 8 4 0 0; surplus numbers are
        // ignored.
        if (given.Length == 1) Array.Fill(numbers, numbers[0]);
        return numbers;
    }

    public FormatException Wrong(string attribute) => new($"{Name}: {attribute}=\"{this[attribute]}\" makes no sense.");
}
