using System.Xml.Linq;

namespace Core.UI;

/// <summary>All lights and scenes that "scenery.xml" describes.</summary>
sealed class SceneryTable
{
    public SceneryTable()
    {
        var table = XElement.Parse(Host.One<Content>().Text("scenery")!);
        var things = table.Elements("thing").ToDictionary(Name, static thing => new SceneryThing(thing));
        Lights = table.Elements("light").ToDictionary(Name, static light => new SceneryLight(light));
        Moments = table.Elements("moment").ToDictionary(static moment => Enum.Parse<LevelMoment>(Name(moment), ignoreCase: true), static moment => new SceneryMoment(moment));
        Scenes = table.Elements("scene").ToDictionary(Name, scene => new SceneryScene(scene, table.Element("common")!, things));
    }

    public IReadOnlyDictionary<string, SceneryLight> Lights { get; }
    public IReadOnlyDictionary<LevelMoment, SceneryMoment> Moments { get; }
    public IReadOnlyDictionary<string, SceneryScene> Scenes { get; }

    static string Name(XElement element) => element.Word("name")!;
}
