using static ContentBuilder.Effects.Art;
using static ContentBuilder.Effects.Props;
using static ContentBuilder.Effects.Track;

namespace ContentBuilder.Effects;

/// <summary>Brambles, mushrooms and candles: how they go, and how they spread and grow when nobody hits them.</summary>
static class Growth
{
    public static Effect BrambleBurst()
    {
        var e = new Effect("bramble-burst", 28, seed: 71);
        e.Piece(0, 4, size: At(0, 112, 92).To(3, Ease.In, 84), turn: At(0, 0).To(3, Ease.In, 40));
        e.Wave(4, 9, from: 84, to: 118, width: 44, Vine.Light, turn: -50);
        e.Scatter(4, Curl, 3, life: (18, 24), reach: (70, 116), fall: 76, size: (80, 116), spin: 400, near: 40);
        e.Scatter(6, Thorn, 3, life: (14, 20), reach: (84, 132), fall: 60, size: (80, 120), spin: 300, near: 54, first: -60);
        e.Scatter(5, () => Petal(Vine), 3, life: (16, 24), reach: (50, 112), fall: 44, size: (46, 76), spin: 240, near: 40, first: -30);
        e.Flash(2, 96, Vine);
        return e;
    }

    public static Effect MushroomBurst()
    {
        var e = new Effect("mushroom-burst", 30, seed: 72);
        e.Piece(0, 4, size: At(0, 122, 80).To(3, Ease.Both, 92, 122), y: At(0, 10).To(3, Ease.Both, -4));
        foreach (double angle in new[] { 190.0, -20, -90 }) e.Cloud(4, e.Vary(14, 18), angle, reach: 56, size: 92, near: 22);
        e.Wave(4, 9, from: 84, to: 120, width: 46, Cap.Light, turn: 40);
        e.Scatter(4, CapChunk, 3, life: (18, 24), reach: (66, 110), fall: 90, size: (76, 112), spin: 260, near: 42);
        e.Scatter(11, () => Drop(7, Cap), 3, life: (16, 26), reach: (60, 136), fall: -26, size: (50, 130), near: 40, first: -70);
        e.Flash(2, 98, Cap);
        return e;
    }

    /// <summary>A candle loses a comb of wax, or its last light.</summary>
    public static Effect CandleHit()
    {
        var e = new Effect("candle-hit", 26, seed: 73);
        e.Piece(0, 26, size: At(0, 116, 82).To(4, Ease.Out, 94, 110).To(9, Ease.Both, 100), y: At(0, 10).To(4, Ease.Out, -4).To(9, Ease.Both, 0));
        e.Cloud(3, 18, angle: -90, reach: 92, size: 74, near: 44);
        e.Wave(2, 9, from: 74, to: 108, width: 40, Honey.Light, turn: 30);
        e.Scatter(5, () => Shard(e.Pick(4), Candle), 1, life: (16, 22), reach: (64, 112), fall: 100, size: (70, 108), spin: 240, near: 36);
        e.Scatter(6, () => Drop(10, Amber), 1, life: (14, 20), reach: (50, 112), fall: 100, size: (60, 120), near: 30, first: -54);
        e.Throw(Flame(), 1, 17, angle: -76, reach: 104, fall: -20, size: 100, near: 50, upright: true);
        e.Flash(0, 88, Honey);
        return e;
    }

    /// <summary>A shoot curls out of the ground around the cell that it takes.</summary>
    public static Effect BrambleGrow()
    {
        var e = Sprout("bramble-grow", seed: 74, Vine);
        for (var i = 0; i < 5; i++)
            e.Add(i, 20, Curl(), x: 62 * Math.Cos(i * 1.257 - 1.2), y: 62 * Math.Sin(i * 1.257 - 1.2),
                turn: At(i, i * 72 - 160).To(14, Ease.Out, i * 72), size: At(i, 0).To(i + 7, Ease.Back, 92).To(14, Ease.Both, 80).To(20, Ease.In, 0));
        e.Scatter(6, () => Petal(Thicket), 6, life: (14, 18), reach: (80, 118), fall: 40, size: (36, 60), spin: 240, near: 60);
        return e;
    }

    public static Effect MushroomGrow()
    {
        var e = Sprout("mushroom-grow", seed: 75, Cap);
        e.Scatter(12, () => Drop(7, Cap), 2, life: (16, 22), reach: (70, 130), fall: -40, size: (60, 130), near: 36);
        foreach (double angle in new[] { 186.0, -6 }) e.Cloud(2, 16, angle, reach: 84, size: 84, near: 40, y: 46);
        return e;
    }

    /// <summary>Honey runs in, and the candle is a comb larger.</summary>
    public static Effect CandleGrow()
    {
        var e = new Effect("candle-grow", 25, seed: 76);
        e.Piece(0, 25, size: At(0, 100).To(5, Ease.Both, 112, 84).To(11, Ease.Out, 96, 124).To(16, Ease.Both, 106, 95).To(24, Ease.Both, 100),
            y: At(0, 0).To(5, Ease.Both, 10).To(11, Ease.Out, -12).To(16, Ease.Both, 0));
        e.Wave(7, 11, from: 76, to: 112, width: 34, Honey.Light, turn: 70);
        e.Rays(7, (7, 9), life: 8, from: 80, to: (108, 126), length: (36, 56), width: 8, Honey.Light);
        e.Gather(7, () => Drop(10, Amber), (0, 3), end: 9, from: (90, 130), size: (70, 120));
        e.Twinkles(4, (9, 13), life: 9, distance: (60, 90), radius: (18, 28), White);
        return e;
    }

    /// <summary>Something new comes up where a sweet was.</summary>
    static Effect Sprout(string name, int seed, Tone tone)
    {
        var e = new Effect(name, 25, seed);
        e.Piece(0, 25, size: At(0, 0).To(3, Ease.Linear, 10).To(11, Ease.Back, 118, 112).To(16, Ease.Both, 94, 104).To(24, Ease.Both, 100),
            turn: At(3, -24).To(14, Ease.Out, 0));
        e.Wave(1, 11, from: 50, to: 104, width: 34, tone.Body, turn: 70);
        e.Rays(7, (7, 9), life: 8, from: 76, to: (104, 124), length: (36, 56), width: 8, tone.Light);
        return e;
    }
}
