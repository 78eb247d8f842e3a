using SkiaSharp;

/// <summary>What moves at the diamonds counter: its icon, the chips of spent diamonds, and the sparks of new ones.</summary>
static class DiamondMotions
{
    public const string Beat = "AddCoins";

    const float Seconds = .8f;
    const int LeastParticles = 5, MAX_PARTICLES_COUNT = 40, DiamondsOfParticle = 100;

    static readonly SKColor Ice = new(0xFFBFF3FF), Sky = new(0xFF3FC6FF);

    public static void AddTo(Clips clips) =>
        clips.Add(new(Beat, .4f, static icon => time => icon.Scale = new(1 + .15f * MathF.Sin(time / .4f * MathF.PI)), Loops: true));

    public static Emitter MakeChips() => new()
    {
        Picture = Host.One<Content>().Picture("interface/diamond"),
        Duration = Seconds,
        Life = (.5f, .9f),
        Size = (26, 44),
        Speed = (80, 320),
        Direction = (200, 340),
        Angle = (0, 360),
        Spin = (-300, 300),
        Gravity = new(0, -900),
        SizeAtEnd = .3f,
        IsRealTime = true,
    };

    public static Emitter MakeSparks() => new()
    {
        Colours = [SKColors.White, Ice, Sky],
        Duration = Seconds,
        Life = (.4f, .8f),
        Size = (18, 40),
        Speed = (160, 420),
        Drag = 2,
        IsAdditive = true,
        IsRealTime = true,
    };

    /// <summary>The more diamonds, the more particles.</summary>
    public static void Burst(Emitter emitter, int diamonds)
    {
        var count = Math.Clamp(Math.Abs(diamonds / DiamondsOfParticle), LeastParticles, MAX_PARTICLES_COUNT);
        emitter.Rate = (count + 1) / emitter.Duration;
        emitter.Play();
    }
}
