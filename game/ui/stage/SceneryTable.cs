using System.Xml.Linq;

namespace Core.UI;

/// <summary>All lights and scenes that "scenery.xml" describes. A scene and what stands in it are read when they are first shown.</summary>
sealed class SceneryTable
{
    public SceneryTable()
    {
        var table = XElement.Parse(Host.One<Content>().Text("scenery")!);
        var things = table.Elements("thing").ToDictionary(Name, static thing => new Lazy<SceneryThing>(() => new(thing)));
        Lights = table.Elements("light").ToDictionary(Name, static light => new SceneryLight(light));
        Moments = table.Elements("moment")
            .ToDictionary(static moment => Enum.Parse<LevelMoment>(Name(moment), ignoreCase: true), static moment => new SceneryMoment(moment));
        Scenes = table.Elements("scene")
            .ToDictionary(Name, scene => new Lazy<SceneryScene>(() => new(scene, table.Element("common")!, name => things[name].Value)));
    }

    public IReadOnlyDictionary<string, SceneryLight> Lights { get; }
    public IReadOnlyDictionary<LevelMoment, SceneryMoment> Moments { get; }
    public IReadOnlyDictionary<string, Lazy<SceneryScene>> Scenes { get; }

    static string Name(XElement element) => element.Word("name")!;
}
