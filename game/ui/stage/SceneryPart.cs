using System.Xml.Linq;

namespace Core.UI;

/// <summary>One picture of a thing, with the ways in which it moves. Places count from the point on which the thing stands, y downward.</summary>
sealed class SceneryPart(XElement element)
{
    readonly string source = element.Word("src")!;
    readonly Vector2 pivot = element.Point("pivot");
    readonly float[]? sway = element.Numbers("sway"), lean = element.Numbers("lean"), turn = element.Numbers("turn"), bob = element.Numbers("bob");
    readonly float[]? breathe =
        element.Numbers("breathe"), flutter = element.Numbers("flutter"), pulse = element.Numbers("pulse"), blink = element.Numbers("blink");

    /// <summary>The picture's middle.</summary>
    public Vector2 At { get; } = element.Point("at");

    public float Scale { get; } = element.Number("scale", 1);

    /// <summary>It shines by itself, and keeps its colours in every light.</summary>
    public bool IsLit { get; } = element.Is("lit");

    public bool Moves => (sway ?? lean ?? turn ?? bob ?? breathe ?? flutter ?? pulse ?? blink) != null;

    public Picture Picture => field ??= Host.One<Content>().Picture(source);

    /// <summary>How the part has moved from its place.</summary>
    /// <param name="phase">Shifts its waves, so that no two things go together.</param>
    /// <param name="gust">How many times as wide as usual it sways.</param>
    public Matrix3x2 Pose(double time, float phase, float gust)
    {
        var pose = Matrix3x2.Identity;
        if (breathe != null) pose *= Matrix3x2.CreateScale(1, 1 + breathe[0] * Wave(time, breathe[1], phase), pivot);
        if (flutter != null) pose *= Matrix3x2.CreateScale(1, 1 - flutter[0] * (1 + Wave(time, flutter[1], phase)) / 2, pivot);
        if (lean != null) pose *= Matrix3x2.CreateSkew(float.DegreesToRadians(lean[0] * gust * Wave(time, lean[1], phase)), 0, pivot);
        if (sway != null) pose *= Matrix3x2.CreateRotation(float.DegreesToRadians(sway[0] * gust * Wave(time, sway[1], phase)), pivot);
        if (turn != null) pose *= Matrix3x2.CreateRotation(float.DegreesToRadians(turn[1] + (float)(360 * (time / turn[0] % 1))), pivot);
        if (bob != null) pose *= Matrix3x2.CreateTranslation(new Vector2(bob[0], bob[1]) * Wave(time, bob[2], phase));
        return pose;
    }

    /// <summary>How much of the part is seen, from 0 to 1.</summary>
    public float Alpha(double time, float phase)
    {
        if (blink != null && (time + phase) % blink[0] >= blink[1]) return 0;
        return pulse == null ? 1 : float.Lerp(pulse[0], pulse[1], (1 + Wave(time, pulse[2], phase)) / 2);
    }

    static float Wave(double time, float seconds, float phase) => (float)Math.Sin(Math.Tau * (time / seconds + phase));
}
