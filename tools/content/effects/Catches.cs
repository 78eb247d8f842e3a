using static ContentBuilder.Effects.Art;
using static ContentBuilder.Effects.Props;
using static ContentBuilder.Effects.Track;

namespace ContentBuilder.Effects;

/// <summary>What the player brings home: jars, sweets, lights and treasures.</summary>
static class Catches
{
    /// <summary>A jar drops into its basket, which lies below: hearts and honey spurt up.</summary>
    public static Effect JarCaught()
    {
        var e = new Effect("jar-caught", 30, seed: 101);
        e.Add(0, 12, Ring(At(0, 36).To(12, Ease.Out, 112), At(0, 26).To(12, Ease.Out, 0), Honey.Light), size: At(0, 100, 40));
        e.Scatter(9, () => Drop(11, Amber), 0, life: (16, 24), reach: (60, 136), fall: 90, size: (60, 130), near: 30);
        foreach (double angle in new[] { -130.0, -104, -76, -50 })
            e.Throw(Heart(), 1, e.Vary(20, 27), angle, e.Vary(96, 138), fall: -10, size: e.Vary(70, 112), near: 40, upright: true);
        e.Rays(5, 1, life: (8, 10), from: 70, to: (110, 136), length: (46, 70), width: 9, Honey.Light, first: -160);
        e.Flash(0, 88, Honey);
        e.Twinkles(5, (6, 14), life: 10, distance: (60, 110), radius: (20, 32), White);
        return e;
    }

    /// <summary>The large basket is full of light. Lies under it.</summary>
    public static Effect BasketFull()
    {
        var e = new Effect("basket-full", 40, seed: 102, width: 720, height: 720);
        e.Add(0, 30, Star(12, 250, 168, Honey.Body, wild: true), size: At(0, 50).To(5, Ease.Out, 104).To(30, Ease.In, 20),
            turn: At(0, 0).To(30, Ease.Linear, 50));
        e.Add(0, 28, Star(12, 218, 150, Honey.Light, wild: true), size: At(0, 50).To(6, Ease.Out, 104).To(28, Ease.In, 20),
            turn: At(0, 14).To(28, Ease.Linear, -16));
        e.Wave(3, 14, from: 190, to: 280, width: 70, Honey.Light, turn: 60);
        e.Scatter(8, Sweet, 2, life: (26, 36), reach: (170, 270), fall: 90, size: (80, 120), spin: 240, near: 110);
        e.Scatter(8, () => Drop(12, Amber), 2, life: (18, 30), reach: (160, 290), fall: 90, size: (60, 130), near: 110, first: -64);
        e.Twinkles(8, (4, 22), life: 12, distance: (150, 250), radius: (26, 42), White);
        return e;
    }

    /// <summary>The lantern takes fire. Lies under it.</summary>
    public static Effect LanternLit()
    {
        var e = new Effect("lantern-lit", 30, seed: 103);
        e.Piece(0, 30, size: At(0, 84, 118).To(5, Ease.Out, 120, 112).To(11, Ease.Both, 96).To(18, Ease.Both, 100),
            turn: At(4, 0).To(8, Ease.Both, -10).To(14, Ease.Both, 8).To(20, Ease.Both, -4).To(27, Ease.Both, 0));
        e.Add(0, 30, Lantern(116), size: At(0, 20).To(6, Ease.Out, 128).To(14, Ease.Both, 96).To(30, Ease.In, 72));
        e.Wave(3, 13, from: 100, to: 146, width: 46, Honey.Light, turn: 60);
        e.Rays(10, 3, life: (9, 12), from: 104, to: (150, 180), length: (56, 90), width: 11, Honey.Light);
        e.Scatter(7, () => Spark(22, Honey.Light), 3, life: (18, 25), reach: (100, 150), fall: -50, size: (60, 120), spin: 100, near: 70);
        return e;
    }

    /// <summary>A lit lantern's light breathes on the ground, with a moth of a spark now and then. Lies under it.</summary>
    public static Effect LanternGlow()
    {
        const double loop = 120;
        var e = new Effect("lantern-glow", loop, seed: 104);
        e.Piece(0, 120, size: 100, turn: At(0, -3).To(60, Ease.Both, 3).To(120, Ease.Both, -3));
        e.Add(0, loop, Lantern(92), size: At(0, 92).To(30, Ease.Both, 100).To(58, Ease.Both, 93).To(90, Ease.Both, 102).To(loop, Ease.Both, 92));
        for (var i = 0; i < 5; i++) e.Twinkle(i * 22 + 4, 20, i * 144 - 60, 84, 20, Cream);
        return e;
    }

    /// <summary>Something precious comes to light: rays turn behind it. Lies under it, and grows with it.</summary>
    public static Effect TreasureFound()
    {
        var e = new Effect("treasure-found", 40, seed: 105, width: 560, height: 560);
        for (var i = 0; i < 12; i++)
            e.Add(0, 38,
                i % 2 == 0 ? Picture("M0 0L-20 -130L0 -250L20 -130Z", Honey.Light) : Picture("M0 0L-15 -110L0 -190L15 -110Z", Honey.Body),
                turn: At(0, i * 30).To(38, Ease.Linear, i * 30 + 46), size: At(0, 20).To(8, Ease.Out, 100 + i % 3 * 10).To(38, Ease.In, 0));
        e.Add(0, 36, Lantern(104), size: At(0, 30).To(6, Ease.Out, 120).To(36, Ease.In, 0));
        e.Scatter(9, () => Star(5, 18, 10, Honey.Deep) + Star(5, 14, 8, Honey.Light), 2, life: (22, 34), reach: (130, 220), fall: 60, size: (70, 130),
            spin: 200, near: 80);
        e.Twinkles(7, (3, 22), life: 12, distance: (90, 180), radius: (24, 40), White);
        return e;
    }
}
