using SkiaSharp;

namespace Engine;

/// <summary>Changes of colour and transparency that play like the movements of <see cref="Motion"/>.</summary>
public static class Fading
{
    /// <summary>Fades a visible thing, or a whole group.</summary>
    public static Tween FadeTo(this IFading thing, float alpha, float seconds) =>
        Host.Current.Tweens.Add(
            new ValueTween<IFading, float>(thing, seconds, static o => o.Alpha, static (o, v) => o.Alpha = v, alpha, Motion.Along));

    public static Tween ColourTo(this Drawable thing, SKColor colour, float seconds) =>
        Host.Current.Tweens.Add(new ValueTween<Drawable, SKColor>(thing, seconds, static o => o.Colour, static (o, v) => o.Colour = v, colour, Mix));

    static SKColor Mix(SKColor a, SKColor b, float t)
    {
        return new(Between(a.Red, b.Red), Between(a.Green, b.Green), Between(a.Blue, b.Blue), Between(a.Alpha, b.Alpha));

        byte Between(byte from, byte to) => (byte)Math.Clamp(MathF.Round(from + (to - from) * t), 0, 255);
    }
}
