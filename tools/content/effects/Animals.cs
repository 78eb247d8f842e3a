using static ContentBuilder.Effects.Art;
using static ContentBuilder.Effects.Props;
using static ContentBuilder.Effects.Track;

namespace ContentBuilder.Effects;

/// <summary>The dormouse and the snail, whom a hit never hurts: it wakes the one and opens the other's shell.</summary>
static class Animals
{
    /// <summary>Leaves rustle, and the sleeper stirs.</summary>
    public static Effect LeafRustle()
    {
        var e = new Effect("leaf-rustle", 26, seed: 81);
        e.Piece(0, 26, size: At(0, 112, 88).To(5, Ease.Out, 96, 108).To(11, Ease.Both, 100),
            turn: At(0, -8).To(4, Ease.Both, 8).To(8, Ease.Both, -6).To(12, Ease.Both, 4).To(17, Ease.Both, 0));
        e.Glint(-40, -50, 44);
        e.Wave(2, 9, from: 70, to: 106, width: 32, Leaf.Light, turn: 30);
        e.Scatter(7, () => Petal(Leaf), 1, life: (18, 24), reach: (70, 122), fall: 50, size: (50, 92), spin: 260, near: 50);
        e.Throw(Zed(), 1, 24, angle: -60, reach: 116, fall: -24, size: 100, near: 66, upright: true);
        return e;
    }

    /// <summary>It jumps out of its bed, wide awake.</summary>
    public static Effect WakeUp()
    {
        const int up = 8;
        var e = new Effect("wake-up", 28, seed: 82);
        e.Piece(0, 28,
            size: At(0, 100).To(up - 2, Ease.Both, 122, 76).To(up + 3, Ease.Out, 88, 124).To(up + 10, Ease.Both, 104, 98).To(27, Ease.Both, 100),
            y: At(0, 0).To(up - 2, Ease.Both, 14).To(up + 6, Ease.Out, -46).To(up + 14, Ease.In, 0));
        e.Add(up, up + 12, Ring(At(up, 30).To(up + 12, Ease.Out, 104), At(up, 24).To(up + 12, Ease.Out, 0), Leaf.Light), y: 60, size: At(0, 100, 34));
        e.Scatter(11, () => Petal(Leaf), up, life: (15, 20), reach: (80, 140), fall: 66, size: (56, 104), spin: 300, near: 50, y: 20);
        e.Rays(7, up, life: (8, 10), from: 96, to: (128, 150), length: (44, 70), width: 9, Honey.Light, first: -64);
        foreach (int side in new[] { -1, 0, 1 })
            e.Add(up + 1, up + 13, Picture("M-8 0L-13 -46L13 -46L8 0Z", Honey.Body) + Disc(8, Honey.Body, 100, 0, 15),
                x: At(up + 1, side * 20).To(up + 6, Ease.Back, side * 58), y: At(up + 1, -74).To(up + 6, Ease.Back, -122 + Math.Abs(side) * 18),
                size: At(up + 1, 0).To(up + 6, Ease.Back, 84).To(up + 13, Ease.In, 0), turn: side * 24);
        return e;
    }

    /// <summary>A knock on the open back: the snail draws in its horns.</summary>
    public static Effect SnailHit()
    {
        var e = new Effect("snail-hit", 24, seed: 83);
        e.Piece(0, 24, size: At(0, 84).To(5, Ease.Out, 112).To(10, Ease.Both, 96).To(16, Ease.Both, 100),
            turn: At(0, 0).To(4, Ease.Both, -9).To(9, Ease.Both, 7).To(14, Ease.Both, 0));
        e.Wave(2, 9, from: 72, to: 108, width: 36, Shell.Light, turn: 40);
        e.Scatter(5, () => Shard(e.Pick(4), Shell), 1, life: (15, 20), reach: (64, 116), fall: 70, size: (66, 104), spin: 260, near: 40);
        e.Scatter(3, () => Heart(0.8), 1, life: (16, 21), reach: (70, 106), fall: -10, size: (60, 90), near: 40, first: -60, upright: true);
        e.Flash(0, 84, Rose);
        return e;
    }

    /// <summary>The shell springs open in a burst of hearts, and nobody is at home.</summary>
    public static Effect SnailFree()
    {
        var e = new Effect("snail-free", 32, seed: 84);
        e.Piece(0, 6, size: At(0, 100).To(5, Ease.Both, 128), turn: At(0, 0).To(1, Ease.Linear, -7).To(3, Ease.Linear, 7).To(5, Ease.Linear, -5));
        e.Glint(0, 0, 60);
        e.Wave(6, 10, from: 92, to: 134, width: 54, Shell.Light, turn: 50);
        e.Rays(8, 6, life: (8, 10), from: 104, to: (140, 166), length: (60, 90), width: 9, Honey.Light, first: -66);
        e.Scatter(6, () => Shard(e.Pick(4), Shell), 5, life: (19, 25), reach: (76, 128), fall: 80, size: (84, 128), spin: 300, near: 50);
        e.Scatter(6, () => Heart(), 5, life: (20, 26), reach: (60, 118), fall: -30, size: (56, 100), near: 44, first: -60, upright: true);
        e.Flash(4, 116, Rose);
        e.Twinkles(4, (11, 17), life: 10, distance: (70, 110), radius: (20, 32), White);
        return e;
    }
}
