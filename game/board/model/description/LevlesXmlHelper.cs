using System.Xml.Linq;

namespace Loc.Models.Levels;

/// <summary>The level lists of the level service, which name things differently from the level pack.</summary>
[Spare]
public static class LevlesXmlHelper
{
    public static List<DBLevelData> ParseLevelsXML(XDocument document, IHubData hub, out int totalLevels) =>
        LevelsMapXmlHelper.ParseLevels(document, "levelVal", hub, false, out totalLevels);
}
