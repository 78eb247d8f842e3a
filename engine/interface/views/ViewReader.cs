using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Engine;

/// <summary>Reads layout files and puts shared parts in their places.</summary>
/// <param name="open">Gives the text of a file by its name without ending, or null.</param>
sealed partial class ViewReader(Func<string, string?> open)
{
    const string Common = "name active template count note anchor box margin pivot turn scale alpha";
    const string Picture = "src tint fill round mode amount corners touch";

    /// <summary>The words that each kind of element knows besides the common ones.</summary>
    static readonly Dictionary<string, HashSet<string>> Known = new Dictionary<string, string>
    {
        ["view"] = "band in out over dim",
        ["group"] = "",
        ["picture"] = Picture,
        ["button"] = Picture + " sound",
        ["toggle"] = Picture + " sound",
        ["entry"] = Picture,
        ["dropdown"] = Picture + " sound",
        ["text"] = "key text sample style size colour outline align lines bow",
        ["row"] = "gap pad align",
        ["column"] = "gap pad align",
        ["grid"] = "gap pad align cell",
        ["scroll"] = "axis",
        ["mask"] = "round",
        ["canvas"] = "order",
        ["act"] = "src loop still colour",
    }.ToDictionary(pair => pair.Key, pair => $"{Common} {pair.Value}".Split(' ').ToHashSet());

    public ViewElement? Read(string name) => open(name) is { } text ? Read(XElement.Parse(text)) : null;

    ViewElement Read(XElement source)
    {
        while (source.Name == "include") source = Include(source);
        var kind = source.Name.LocalName;
        var attributes = source.Attributes().ToDictionary(attribute => attribute.Name.LocalName, attribute => First(attribute.Value));
        if (!Known.TryGetValue(kind, out var known)) throw new FormatException($"There is no element <{kind}>.");
        if (attributes.Keys.FirstOrDefault(name => !known.Contains(name)) is { } unknown)
            throw new FormatException($"<{kind}> knows no \"{unknown}\".");
        return new(kind, attributes, [.. source.Elements().Select(Read)]);
    }

    /// <summary>Where an attribute says "a / b / c", the others are samples of further copies.</summary>
    static string First(string value) => value.IndexOf(" / ", StringComparison.Ordinal) is >= 0 and var end ? value[..end] : value;

    /// <summary>
    /// The include's attributes fill the part's braces, {word} or {word:standard}; an element with an empty brace is left out. Its other
    /// attributes and what it holds go to the part's root.
    /// </summary>
    XElement Include(XElement include)
    {
        var name = (string?)include.Attribute("src") ?? throw new FormatException("An include needs a src.");
        var part = XElement.Parse(open(name) ?? throw new FormatException($"There is no part {name}."));
        var given = include.Attributes().Where(attribute => attribute.Name != "src")
            .ToDictionary(attribute => attribute.Name.LocalName, attribute => attribute.Value);
        var used = new HashSet<string>();
        foreach (var element in part.DescendantsAndSelf().ToList())
        {
            var isComplete = true;
            foreach (var attribute in element.Attributes())
                foreach (Match brace in Braces().Matches(attribute.Value))
                {
                    var (word, standard) = (brace.Groups["word"].Value, brace.Groups["standard"]);
                    used.Add(word);
                    isComplete &= given.ContainsKey(word) || standard.Success;
                    attribute.Value = attribute.Value.Replace(brace.Value, given.GetValueOrDefault(word, standard.Value));
                }
            if (!isComplete) element.Remove();
        }
        foreach (var (word, value) in given)
            if (!used.Contains(word)) part.SetAttributeValue(word, value);
        part.Add(include.Elements());
        return part;
    }

    [GeneratedRegex(@"\{(?<word>[a-zA-Z][\w-]*)(:(?<standard>[^}]*))?\}")]
    private static partial Regex Braces();
}
