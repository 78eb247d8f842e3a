using System.Xml.Linq;

namespace Loc.Models.Levels;

/// <summary>The level pack as XML: an element for each level below one root.</summary>
public static class LevelsMapXmlHelper
{
    const string Root = "data";
    const string Level = "level";

    public static XElement? GetDataNode(XDocument document) => document.Element(Root);

    public static IEnumerable<XElement>? GetLevelNodes(XDocument document) => GetDataNode(document)?.Elements(Level);

    /// <summary>The levels in the order of the document, and the number of levels that it declares. Throws when the document is damaged.</summary>
    public static List<DBLevelData> ParseLevelsXML(XDocument document, IHubData hub, out int totalLevels) =>
        ParseLevels(document, Level, hub, true, out totalLevels);

    [Spare] public static XElement? GetLevelNode(XDocument document, int id) =>
        GetLevelNodes(document)?.FirstOrDefault(level => XMLParsingHelper.ParseIntAttr(level, "levelId") == id);

    [Spare] public static void RemoveLevelNode(XElement node) => node.Remove();

    internal static List<DBLevelData> ParseLevels(XDocument document, string name, IHubData hub, bool isMapLevels, out int totalLevels)
    {
        var data = GetDataNode(document) ?? throw new FormatException($"The levels have no root element \"{Root}\".");
        var levels = data.Elements(name).Select(level => new DBLevelData(level, hub, isMapLevels)).ToList();
        totalLevels = XMLParsingHelper.ParseIntAttr(data, "count", levels.Count);
        return levels;
    }
}
