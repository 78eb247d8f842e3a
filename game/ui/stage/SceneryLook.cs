namespace Core.UI;

/// <summary>How a place looks: one of the scenes of "scenery.xml", in one of its lights, with one of its three sets of things (a, b, c).</summary>
public readonly record struct SceneryLook(string Scene, string Light = SceneryLook.Evening, char Set = 'a')
{
    public const string Evening = "evening";

    /// <summary>The garden of the title view and of the story.</summary>
    public static readonly SceneryLook Title = new("title/home");

    static readonly string[] lights = [Evening, "night", "morning", "noon"];

    /// <summary>Neighbouring levels differ in light and in things; after twelve levels a look comes back.</summary>
    /// <param name="number">Counted from 0 where the place begins.</param>
    public static SceneryLook Of(string scene, int number) => new(scene, lights[number % lights.Length], (char)('a' + number % 3));
}
