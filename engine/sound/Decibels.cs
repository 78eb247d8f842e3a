namespace Engine;

public static class Decibels
{
    /// <summary>So low that nothing is heard at all.</summary>
    public const float Silence = -80;

    /// <summary>The factor for a sound's samples.</summary>
    public static float Gain(float decibels) => decibels <= Silence ? 0 : MathF.Pow(10, decibels / 20);
}
