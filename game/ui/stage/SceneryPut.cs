using System.Xml.Linq;

namespace Core.UI;

/// <summary>A thing at its place in a scene.</summary>
sealed class SceneryPut(XElement element, SceneryThing thing, bool isPainted)
{
    /// <summary>How far something that drifts swings to both sides, how often on its way, and the share of it over which it comes and goes.</summary>
    const float Swing = 16, Swings = 2.5f, Edge = 1 / 8f;

    /// <summary>Something that flies turns round below this speed, and then is never narrower than this.</summary>
    const float TurningSpeed = 5, Narrow = .25f;

    readonly float[]? drift = element.Numbers("drift");
    readonly Vector2[] path = element.Points("path");
    readonly float seconds = element.Number("seconds", 1);
    readonly string? sets = element.Word("in");

    public SceneryThing Thing => thing;
    public Vector2 At { get; } = element.Point("at");
    public float Scale { get; } = element.Number("scale", 1);
    public float Alpha { get; } = element.Number("alpha", 1);
    public bool IsFlipped { get; } = element.Is("flip");

    /// <summary>The moments in which it exists; null for always.</summary>
    public LevelMoment[]? Moments { get; } =
        element.Word("when")?.Split(' ').Select(static word => Enum.Parse<LevelMoment>(word, ignoreCase: true)).ToArray();

    public bool Flies => path.Length > 0;

    /// <summary>The parts that belong to the still picture: those in front of the first that moves.</summary>
    public IEnumerable<SceneryPart> StillParts => isPainted ? [] : thing.Parts.Take(StillCount);

    /// <summary>The first part that is drawn anew all the time.</summary>
    public int StillCount => Flies || drift != null ? 0 : thing.Parts.TakeWhile(static part => !part.Moves).Count();

    public bool IsIn(SceneryLook look) => (sets == null || sets.Contains(look.Set)) && (thing.Lights == null || thing.Lights.Contains(look.Light));

    /// <summary>Leads from the thing's own coordinates to the scene's.</summary>
    public Matrix3x2 Place(Vector2 moved, float width = 1) =>
        Matrix3x2.CreateScale((IsFlipped ? -Scale : Scale) * width, Scale) * Matrix3x2.CreateTranslation(At + moved);

    /// <summary>How far it has flown or drifted from its place, how wide it is meanwhile, and how much of it is seen.</summary>
    public (Vector2 Moved, float Width, float Alpha) Fly(double time)
    {
        if (drift != null)
        {
            var part = (float)((time / drift[2] + (At.X + At.Y) / 300) % 1);
            var swing = new Vector2(Swing * MathF.Sin(MathF.Tau * Swings * part), 0);
            return (new Vector2(drift[0], drift[1]) * part + swing, 1, Math.Min(1, Math.Min(part, 1 - part) / Edge));
        }
        if (!Flies) return (default, 1, 1);
        const float moment = .05f;
        var (now, next) = (Along(path, time / seconds), Along(path, (time + moment) / seconds));
        return (now, Facing((next.X - now.X) / moment), 1);
    }

    /// <summary>The width of something that flies to the side so fast. It is drawn facing left.</summary>
    public static float Facing(float speed) => Math.Clamp(Math.Abs(speed) / TurningSpeed, Narrow, 1) * (speed > 0 ? -1 : 1);

    /// <summary>A place on the smooth closed line through some points; each of its sections takes as long as the others.</summary>
    public static Vector2 Along(Vector2[] line, double share)
    {
        var at = (share % 1 + 1) % 1 * line.Length;
        var (first, t) = ((int)at, (float)(at % 1));
        var (a, b, c, d) = (Point(first - 1), Point(first), Point(first + 1), Point(first + 2));
        return b + (c - a) * (t / 2) + (2 * a - 5 * b + 4 * c - d) * (t * t / 2) + (3 * b - a - 3 * c + d) * (t * t * t / 2);

        Vector2 Point(int number) => line[(number + line.Length) % line.Length];
    }
}
