using System.Xml.Linq;

namespace Core.UI;

/// <summary>What a moment of the level does to the scenery.</summary>
sealed class SceneryMoment(XElement element)
{
    readonly float[]? gust = element.Numbers("gust");
    readonly Vector2[] dance = element.Points("dance");
    readonly float danceSeconds = element.Number("seconds", 1);

    /// <summary>How strongly the lamps glow; they stay lit.</summary>
    public float Glow { get; } = element.Number("glow", 0);

    /// <summary>How often animals hop.</summary>
    public float Hops { get; } = element.Number("hop", 0);

    /// <summary>How much wider than usual everything sways so long after the moment's begin.</summary>
    public float Gust(double since) => gust == null ? 0 : gust[0] * Math.Max(0, 1 - (float)since / gust[1]);

    /// <summary>How far something that flies has danced from where the moment met it.</summary>
    public Vector2 Dance(double since) => SceneryPut.Along(dance, since / danceSeconds);
}
