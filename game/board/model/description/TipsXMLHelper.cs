using System.Xml.Linq;

namespace Loc.Models.Config;

public static class TipsXMLHelper
{
    /// <summary>The tutorials in the order of the file. Throws when the text is damaged.</summary>
    public static List<TipsData> ParseLevelsXML(string xml) =>
        XDocument.Parse(xml).Element("tipsGenerator")?.Elements("tipData").Select(static tips => new TipsData(tips)).ToList()
        ?? throw new FormatException("The tips have no root element \"tipsGenerator\".");
}
