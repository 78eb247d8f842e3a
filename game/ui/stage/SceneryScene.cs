using System.Xml.Linq;

namespace Core.UI;

/// <summary>A place of the game: its ground, and all that stands on it.</summary>
sealed class SceneryScene
{
    readonly List<SceneryLamp> lamps;

    public SceneryScene(XElement element, XElement common, Func<string, SceneryThing> find)
    {
        (Ground, Sky, Night) = (element.Word("ground")!, element.Word("sky"), element.Word("night"));
        (Sun, lamps) = (element.Point("sun"), element.Element("lamps")?.Lamps("at") ?? []);
        var (isPainted, fall) = (element.Is("painted"), element.Word("fall"));
        // What falls from the trees is different in every place.
        var shared = fall == null ? [] : common.Elements("put");
        Puts =
        [
            .. shared.Concat(element.Elements("put")).Select(put =>
                new SceneryPut(put, find(put.Word("name") is "fall" ? fall! : put.Word("name")!), isPainted || put.Is("painted"))),
        ];
    }

    /// <summary>The picture in the middle. Those beside it have its name, with "-left" and "-right", and "-end" after that.</summary>
    public string Ground { get; }

    public string? Sky { get; }

    /// <summary>A sky of its own for the night.</summary>
    public string? Night { get; }

    public Vector2 Sun { get; }

    public IReadOnlyList<SceneryPut> Puts { get; }

    /// <summary>All that shines when it is dark: what things carry, and what is painted in the ground.</summary>
    public List<SceneryLamp> AllLamps(SceneryLook look) =>
    [
        .. from put in Puts
           let lamp = put.Thing.Light
           where lamp != null && put.Moments == null && put.IsIn(look)
           select new SceneryLamp(Vector2.Transform(lamp.Place, put.Place(default)), lamp.Radius * put.Scale),
        .. lamps,
    ];
}
