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

    public static float[]? Numbers(this XElement element, string name)
    {
        if (element.Word(name)?.Split(separators, StringSplitOptions.RemoveEmptyEntries) is not { } words) return null;
        var numbers = new float[words.Length];
        for (var i = 0; i < numbers.Length; i++) numbers[i] = float.Parse(words[i], CultureInfo.InvariantCulture);
        return numbers;
    }

    /// <summary>A row of places, such as "x y, x y".</summary>
    public static Vector2[] Points(this XElement element, string name)
    {
        var numbers = element.Numbers(name) ?? [];
        var points = new Vector2[numbers.Length / 2];
        for (var i = 0; i < points.Length; i++) points[i] = new(numbers[2 * i], numbers[2 * i + 1]);
        return points;
    }

    /// <summary>Rows of three numbers, such as "x y radius, x y radius".</summary>
    public static List<SceneryLamp> Lamps(this XElement element, string name)
    {
        var numbers = element.Numbers(name) ?? [];
        var lamps = new List<SceneryLamp>();
        for (var i = 0; i < numbers.Length; i += 3) lamps.Add(new(new(numbers[i], numbers[i + 1]), numbers[i + 2]));
        return lamps;
    }
}
