using System.Xml.Linq;

namespace Core;

/// <summary>One text in all languages.</summary>
public sealed class LanguageData
{
    static readonly string[] ListNodes = ["eng", "ukr", "ger", "fra", "esp", "por", "ita", "dut"];

    public required string Key { get; init; }

    /// <summary>The texts in the order of <see cref="LanguagesList"/>.</summary>
    public required List<string> LangVec { get; init; }

    /// <summary>English stands in for a text that has not been translated.</summary>
    public string GetText(LanguagesList currLang) => LangVec[(int)currLang] is { Length: > 0 } text ? text : LangVec[0];

    public static LanguageData ParseXml(XElement item) => new()
    {
        Key = (string)item.Attribute("identifier")!,
        LangVec = [.. ListNodes.Select(node => (string?)item.Element(node) ?? "")],
    };
}
