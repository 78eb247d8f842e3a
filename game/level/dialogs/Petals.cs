using SkiaSharp;

/// <summary>Blossoms, leaves and honey that rain down for a winner.</summary>
static class Petals
{
    static readonly SKColor Blossom = new(0xFFFF8FC0), Cream = new(0xFFFFE3EC), Leaf = new(0xFF7ADB4F), Honey = new(0xFFFFC233);

    public static Emitter Make() => new()
    {
        Picture = Host.One<Content>().Picture("views/petal"),
        Colours = [Blossom, Blossom, Cream, Leaf, Honey],
        Rate = 9,
        Loops = true,
        Life = (6, 9),
        Size = (26, 52),
        Speed = (140, 260),
        Direction = (250, 290),
        Angle = (0, 360),
        Spin = (-120, 120),
        Gravity = new(0, -40),
        Drag = .1f,
        SizeAtEnd = 1,
        AlphaAtEnd = .6f,
        IsRealTime = true,
    };
}
