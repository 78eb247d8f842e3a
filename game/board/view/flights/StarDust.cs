using SkiaSharp;

namespace Loc.View.Animations;

/// <summary>The sparkling that flying and shining things leave behind.</summary>
static class StarDust
{
    public static readonly SKColor Honey = new(0xFF, 0xD7, 0x5A), Cream = new(0xFF, 0xF3, 0xC4);

    /// <summary>A thin stream that hangs in the air and sinks.</summary>
    public static Emitter Make() => new()
    {
        Colours = [Honey, Cream],
        Rate = 45,
        Duration = 1,
        Life = (.25f, .5f),
        Size = (10, 26),
        Speed = (10, 60),
        Radius = 30,
        Gravity = new(0, -120),
        StaysBehind = true,
        IsAdditive = true,
    };

    /// <summary>What a character stirs up on the way through the air. It belongs behind the character.</summary>
    public static Emitter MakeTrail() => new()
    {
        Colours = [Honey, Cream],
        Rate = 110,
        Duration = 1.7f,
        Life = (.4f, .9f),
        Size = (14, 46),
        Speed = (20, 160),
        Gravity = new(0, -160),
        StaysBehind = true,
        IsAdditive = true,
        IsRealTime = true,
    };
}
