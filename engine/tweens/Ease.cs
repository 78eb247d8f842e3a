namespace Engine;

/// <summary>How a movement spreads over its time: each curve leads from 0 at 0 to 1 at 1.</summary>
public static class Ease
{
    const float Overshoot = 1.70158f;

    public static float Linear(float t) => t;

    public static float InSine(float t) => 1 - MathF.Cos(t * MathF.PI / 2);
    public static float OutSine(float t) => MathF.Sin(t * MathF.PI / 2);
    public static float InOutSine(float t) => (1 - MathF.Cos(t * MathF.PI)) / 2;

    public static float InQuad(float t) => t * t;
    public static float OutQuad(float t) => t * (2 - t);
    public static float InOutQuad(float t) => Both(InQuad, t);

    public static float InCubic(float t) => t * t * t;
    public static float OutCubic(float t) => Mirror(InCubic, t);
    public static float InOutCubic(float t) => Both(InCubic, t);

    /// <summary>Draws back before it goes.</summary>
    public static float InBack(float t) => t * t * ((Overshoot + 1) * t - Overshoot);

    /// <summary>Shoots a little over the end and comes back.</summary>
    public static float OutBack(float t) => Mirror(InBack, t);

    public static float OutBounce(float t) => t switch
    {
        < 1 / 2.75f => 7.5625f * t * t,
        < 2 / 2.75f => 7.5625f * (t -= 1.5f / 2.75f) * t + .75f,
        < 2.5f / 2.75f => 7.5625f * (t -= 2.25f / 2.75f) * t + .9375f,
        _ => 7.5625f * (t -= 2.625f / 2.75f) * t + .984375f,
    };

    /// <summary>No way but a hop: up to 1 and back to 0.</summary>
    public static float Arc(float t) => 4 * t * (1 - t);

    static float Mirror(Func<float, float> curve, float t) => 1 - curve(1 - t);

    static float Both(Func<float, float> curve, float t) => t < .5f ? curve(2 * t) / 2 : 1 - curve(2 - 2 * t) / 2;
}
