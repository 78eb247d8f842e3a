using System.Text;
using System.Text.Json;
using System.Xml.Linq;

namespace ContentBuilder.Levels;

/// <summary>All levels in one document, as the game and its server exchange them.</summary>
static class LevelPack
{
    /// <summary>Stored progress is compared with it: raise it when levels that people have played change beyond recognition.</summary>
    const int Version = 1;

    public static byte[] Build(IEnumerable<string> boards)
    {
        var levels = boards.Select(file => (Number: int.Parse(Path.GetFileNameWithoutExtension(file)), Description: Tight(file))).OrderBy(level => level.Number).ToList();
        var data = new XElement("data", new XAttribute("count", levels.Count), levels.Select(level =>
            new XElement("level", new XAttribute("levelId", level.Number), new XAttribute("num", level.Number), new XAttribute("version", Version), level.Description)));
        return Encoding.UTF8.GetBytes(data.ToString());
    }

    /// <summary>The same JSON without the line breaks that make it readable.</summary>
    static string Tight(string file)
    {
        try
        {
            using var description = JsonDocument.Parse(File.ReadAllBytes(file));
            return JsonSerializer.Serialize(description);
        }
        catch (JsonException exception)
        {
            throw new FormatException($"{file}: {exception.Message}");
        }
    }
}
