using System.Globalization;
using System.Xml.Linq;

namespace Core.UI;

/// <summary>Reads the attributes of the table of scenery.</summary>
static class SceneryAttributes
{
    static readonly char[] separators = [' ', ','];

    public static string? Word(this XElement element, string name) => (string?)element.Attribute(name);

    public static bool Is(this XElement element, string name) => element.Word(name) == "true";

    public static float Number(this XElement element, string name, float standard) => element.Numbers(name) is { } numbers ? numbers[0] : standard;

    public static Vector2 Point(this XElement element, string name) => element.Numbers(name) is { } numbers ? new(numbers[0], numbers[1]) : default;

    public static float[]? Numbers(this XElement element, string name) =>
        element.Word(name)?.Split(separators, StringSplitOptions.RemoveEmptyEntries).Select(static word => float.Parse(word, CultureInfo.InvariantCulture)).ToArray();

    /// <summary>Rows of three numbers, such as "x y radius, x y radius".</summary>
    public static SceneryLamp[] Lamps(this XElement element, string name) =>
        [.. (element.Numbers(name) ?? []).Chunk(3).Select(static lamp => new SceneryLamp(new(lamp[0], lamp[1]), lamp[2]))];
}
