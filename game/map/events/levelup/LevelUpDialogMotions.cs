/*
 * Poses the chest and its key in LevelUpDialog and makes the particles around them. AddTo
 * registers the clips under the names the dialog plays, so it must run first. Each binder finds
 * the chest's children once and returns a function that sets the pose from the clip's time alone.
 * The dialog also waits by Opens and OpeningSeconds, which keeps its light burst in step with the
 * lid.
 */
using SkiaSharp;

/// <summary>What moves in the chest's dialog.</summary>
static class LevelUpDialogMotions
{
    public const string
        ChestIdle = "LevelUpDialogChestIdle",
        ChestOpen = "LevelUpDialogChestOpen",
        KeyIdle = "LevelUpDialogKeyIdle",
        ChestOpenIdle = "LevelUpDialogChestOpenIdle";

    /// <summary>When the lid springs open, and when all is calm again.</summary>
    public const float Opens = 1.45f, OpeningSeconds = 2;

    /// <summary>When the key is in the lock, and when it has turned.</summary>
    const float KeyIn = .55f, KeyTurned = .9f;

    static readonly SKColor Honey = new(0xFFFFC233), Cream = new(0xFFFFF3C4), Ice = new(0xFFBFF3FF);

    public static void AddTo(Clips clips)
    {
        clips.Add(new(ChestIdle, 2, static chest => Breathe(chest, "closed"), Loops: true));
        clips.Add(new(ChestOpenIdle, 2, static chest => Breathe(chest, "open"), Loops: true));
        clips.Add(new(KeyIdle, 2, BindKey, Loops: true));
        // Does not loop, because the dialog waits for this clip to stop before it offers the
        // collect button.
        clips.Add(new(ChestOpen, OpeningSeconds, BindOpening));
    }

    /// <summary>Honey sparks that rise slowly.</summary>
    public static Emitter MakeSparks() => new()
    {
        Colours = [Honey, Cream, SKColors.White],
        Rate = 8,
        Loops = true,
        Life = (1.2f, 2.4f),
        Size = (14, 34),
        Speed = (30, 90),
        Direction = (60, 120),
        Gravity = new(0, 20),
        IsAdditive = true,
        IsRealTime = true,
    };

    /// <summary>Light that shoots out of the open chest.</summary>
    public static Emitter MakeBurst() => new()
    {
        Colours = [Honey, Cream, SKColors.White, Ice],
        Burst = 70,
        Duration = .1f,
        Life = (.5f, 1.1f),
        Size = (24, 70),
        Speed = (400, 1300),
        Direction = (20, 160),
        Gravity = new(0, -900),
        Drag = 1.2f,
        IsAdditive = true,
        IsRealTime = true,
    };

    static Action<float> Breathe(SceneObject chest, string look)
    {
        var show = Looks(chest);
        return time =>
        {
            show(look);
            // One full wave takes 2 seconds, the clip's length, so the loop has no jump. At .5 s
            // the chest is 1.02 wide and .98 high.
            var wave = .02f * MathF.Sin(time * MathF.PI);
            (chest.Rotation, chest.Scale) = (0, new(1 + wave, 1 - wave));
        };
    }

    static Action<float> BindKey(SceneObject chest)
    {
        var show = Looks(chest);
        return time =>
        {
            show("key");
            (chest.Rotation, chest.Scale) = (6 * MathF.Sin(time * MathF.PI), Vector2.One);
        };
    }

    /// <summary>The key flies into the lock and turns; the chest rattles, holds its breath and springs open.</summary>
    static Action<float> BindOpening(SceneObject chest)
    {
        var (show, key) = (Looks(chest), chest.Child("key")!);
        return time =>
        {
            show(time < Opens ? "closed" : "open");
            // Must follow show, which has just switched the key off, as its name is neither
            // "closed" nor "open".
            key.IsOn = time < Opens;
            var (flight, turn) = (Ease.OutCubic(Math.Min(1, time / KeyIn)), Math.Clamp((time - KeyIn) / (KeyTurned - KeyIn), 0, 1));
            key.Position = Vector2.Lerp(new(520, 420), new(20, -30), flight);
            key.Scale = new(.8f - .45f * flight);
            key.Rotation = 200 * (1 - flight) - 90 * Ease.InOutSine(turn);
            var (rattle, burst) =
                (Math.Clamp((time - KeyTurned) / (Opens - KeyTurned), 0, 1), Math.Max(0, (time - Opens) / (OpeningSeconds - Opens)));
            // Five swings that widen towards 5 degrees and end at zero, just as the lid opens.
            chest.Rotation = time < Opens ? 5 * rattle * MathF.Sin(rattle * 5 * MathF.Tau) : 0;
            // The chest squats to 1.14 by .86 until Opens, snaps to .78 by 1.22, then wobbles with
            // fading strength back to 1 at OpeningSeconds, where the open idle takes over.
            var squash = time < Opens ? .14f * Ease.InQuad(rattle) : -.22f * MathF.Cos(burst * 2.5f * MathF.PI) * (1 - burst);
            chest.Scale = new(1 + squash, 1 - squash);
        };
    }

    /// <summary>Switches between the closed chest, the open one and the key.</summary>
    static Action<string> Looks(SceneObject chest)
    {
        var key = chest.Child("key")!;
        // Noted at binding and put back on each call, so a caller that moves the key has to do so
        // after show.
        var (place, scale) = (key.Position, key.Scale);
        return shown =>
        {
            foreach (var look in chest.Children) look.IsOn = look.Name == shown;
            (key.Position, key.Scale, key.Rotation) = (place, scale, 0);
        };
    }
}
