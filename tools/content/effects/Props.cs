using static ContentBuilder.Effects.Art;

namespace ContentBuilder.Effects;

/// <summary>What flies off the things that stand in the way, in the colours of their pictures.</summary>
static class Props
{
    public static readonly Tone
        Vine = new("#FFC4CC", "#E2608E", "#5A1240"),
        Thicket = new("#C8FFD0", "#3FAE86", "#0C4A44"),
        Cap = new("#F4CCFF", "#B65CF2", "#3E0F8A"),
        Nut = new("#FFDDAE", "#C9824A", "#54260E"),
        Leaf = new("#E6FFB0", "#7CC84E", "#1F6A3A"),
        Shell = new("#FAF3FF", "#C9AEF6", "#5B3A9E"),
        Wicker = new("#FFE3AE", "#E5A862", "#54260E"),
        Candle = new("#FFFDF2", "#FFE3A2", "#B8702A"),
        Rose = new("#FFCFC0", "#FF4A74", "#8E1044");

    /// <summary>A piece of bramble that has curled up.</summary>
    public static string Curl() => Wire(Shape.Path("M-20 16C-28 -12 2 -28 16 -12C26 4 6 16 0 4"), 15, Vine.Deep, 8, Vine.Body);

    public static string Thorn() =>
        Chip("M-18 12C-8 -4 4 -14 20 -20C12 -2 2 12 -6 20Z", Thicket.Deep) + Chip("M-12 11C-4 -1 5 -9 15 -15C8 -2 1 9 -6 15Z", Thicket.Body);

    /// <summary>A piece of a mushroom's cap with a white spot.</summary>
    public static string CapChunk() =>
        Chip("M-27 12C-28 -14 -8 -27 10 -24C24 -20 30 -4 26 12C12 18 -12 18 -27 12Z", Cap.Deep)
        + Chip("M-22 9C-22 -11 -7 -22 9 -19C20 -16 25 -4 22 8C10 13 -10 13 -22 9Z", Cap.Body)
        + Chip("M-17 -2C-14 -12 -4 -18 6 -17C-2 -13 -9 -8 -12 0Z", Cap.Light) + Disc(6.5, "#FFF3E0", 100, 8, -4);

    public static string Flame() =>
        Picture("M1 -28C14 -12 18 2 12 13C6 23 -8 23 -13 13C-18 2 -6 -8 1 -28Z", Orange)
        + Picture("M1 -14C9 -4 11 4 7 12C3 18 -5 18 -8 12C-10 4 -4 -2 1 -14Z", Honey.Light);

    public static string Heart(double size = 1) => Chip(HeartPath(26 * size), Rose.Deep) + Chip(HeartPath(20 * size), Rose.Body)
        + Disc(4 * size, White, 100, -8 * size, -7 * size);

    static string HeartPath(double r) =>
        Num.Text(
            $"M0 {r:0.#}C{r * -1.5:0.#} {r * 0.1:0.#} {r * -1.1:0.#} {-r:0.#} {r * -0.45:0.#} {r * -0.9:0.#}C{r * -0.1:0.#} {r * -0.85:0.#} 0 {r * -0.6:0.#} 0 {r * -0.5:0.#}C0 {r * -0.6:0.#} {r * 0.1:0.#} {r * -0.85:0.#} {r * 0.45:0.#} {r * -0.9:0.#}C{r * 1.1:0.#} {-r:0.#} {r * 1.5:0.#} {r * 0.1:0.#} 0 {r:0.#}Z");

    /// <summary>A note of the music that takes all sweets of a colour.</summary>
    public static string Note(Tone tone) =>
        Chip("M-20 12C-20 2 -10 -2 -2 2L-2 -30C8 -30 22 -24 22 -6C18 -14 10 -16 6 -15L6 14C6 24 -20 26 -20 12Z", tone.Deep)
        + Chip("M-16 13C-16 6 -6 3 1 8L1 -25C8 -24 15 -20 17 -14C12 -18 6 -19 3 -19L3 14C3 20 -16 21 -16 13Z", tone.Body)
        + Disc(3.4, White, 100, -10, 9);

    public static string Sweet() =>
        Disc(28, "#8A4410") + Disc(24, "#FFC97A") + Disc(19, "#F0466A") + Disc(9, "#8A4410") + Disc(4, White, 100, -11, -12);

    /// <summary>A snore.</summary>
    public static string Zed()
    {
        const string line = "M-13 -15L13 -15L-13 15L13 15";
        return Shape.Group(Shape.Path(line), Shape.Stroke("#3A1446", 13)) + Shape.Group(Shape.Path(line), Shape.Stroke(White, 6.5));
    }

    public static string Feather() =>
        Chip("M-26 4C-14 -14 10 -18 27 -8C14 8 -8 14 -26 4Z", "#8FC4F0") + Chip("M-20 3C-10 -9 8 -13 20 -6C10 4 -6 8 -20 3Z", White);
}
