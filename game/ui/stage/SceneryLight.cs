using System.Xml.Linq;
using SkiaSharp;

namespace Core.UI;

/// <summary>A time of the day: what it puts into the sky, and how it colours everything below.</summary>
sealed class SceneryLight(XElement element)
{
    /// <summary>Null where the scene's own sky is right.</summary>
    public string? Sky { get; } = element.Word("sky");

    public string? Sun { get; } = element.Word("sun");

    /// <summary>Multiplied with all that moves, unless it shines by itself.</summary>
    public SKColor Tint { get; } = element.Word("tint") is { } tint ? SKColor.Parse(tint) : SKColors.White;

    /// <summary>The colour of the shine around lamps; null while they are out.</summary>
    public SKColor? Lamps { get; } = element.Word("lamps") is { } lamps ? SKColor.Parse(lamps) : null;

    /// <summary>Laid over land and things from top to bottom, but not over the sky.</summary>
    public SceneryGradient? Wash { get; } = SceneryGradient.Read(element.Element("wash"));
    public SKBlendMode WashBlend { get; } = Enum.Parse<SKBlendMode>(element.Element("wash")?.Word("blend") ?? nameof(SKBlendMode.SrcATop));

    /// <summary>Grows from the edges of the middle picture outwards, so that the eye stays with the board.</summary>
    public SceneryGradient? Shade { get; } = SceneryGradient.Read(element.Element("shade"));
}
