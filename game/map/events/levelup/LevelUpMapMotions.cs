/// <summary>How the chest and the key come to the map, wait there and leave it.</summary>
static class LevelUpMapMotions
{
    public const string
        ChestAppear = "LevelUpChestAppear",
        ChestIdle = "LevelUpChestIdle",
        ChestGo = "LevelUpChestGoBtn",
        KeyAppear = "LevelUpKeyAppear",
        KeyIdle = "LevelUpKeyIdle",
        KeyLost = "LevelUpKeyLost",
        PopupIn = "LevelUpPopupIn",
        PopupOut = "LevelUpPopupOut",
        ButtonCreate = "LevelUpMapBtnCreate";

    const float Lands = .35f;

    public static void AddTo(Clips clips)
    {
        clips.Add(new(ChestAppear, .7f, BindDrop));
        clips.Add(new(ChestIdle, 2.4f, BindHop, Loops: true));
        clips.Add(new(ChestGo, 1, BindFlight));
        clips.Add(new(KeyAppear, .7f, BindSpin));
        clips.Add(new(KeyIdle, 2.4f, BindFloat, Loops: true));
        clips.Add(new(KeyLost, .8f, BindLost));
        clips.Add(new(PopupIn, .3f, static bubble => time => bubble.Scale = new(Ease.OutBack(time / .3f))));
        clips.Add(new(PopupOut, .2f, static bubble => time => bubble.Scale = new(1 - time / .2f)));
        clips.Add(new(ButtonCreate, .6f, static button => time => button.Scale = new(Ease.OutBack(time / .6f))));
    }

    /// <summary>Falls from above and gives way when it lands.</summary>
    static Action<float> BindDrop(SceneObject chest)
    {
        var (group, rest) = (chest.GetOrAdd<Group>(), chest.Position);
        return time =>
        {
            var (fall, settle) = (Math.Min(1, time / Lands), Math.Max(0, (time - Lands) / (.7f - Lands)));
            group.Alpha = Math.Min(1, fall * 3);
            chest.Position = rest + new Vector2(0, 420 * (1 - Ease.InQuad(fall)));
            Squash(chest, fall < 1 ? -.12f * fall : .3f * MathF.Cos(settle * 3 * MathF.PI) * (1 - settle) * (1 - settle));
        };
    }

    /// <summary>One small hop, then a rest.</summary>
    static Action<float> BindHop(SceneObject chest)
    {
        var (group, rest) = (chest.GetOrAdd<Group>(), chest.Position);
        return time =>
        {
            var hop = Math.Clamp((time - 1.7f) / .5f, 0, 1);
            group.Alpha = 1;
            chest.Position = rest + new Vector2(0, 26 * MathF.Sin(hop * MathF.PI));
            Squash(chest, -.08f * MathF.Sin(hop * MathF.Tau));
        };
    }

    /// <summary>Takes off, and shrinks into its button at the side of the map.</summary>
    static Action<float> BindFlight(SceneObject chest)
    {
        var rest = chest.Position;
        return time =>
        {
            var (leap, way) = (Math.Min(1, time / .3f), Ease.InOutSine(Math.Clamp((time - .25f) / .75f, 0, 1)));
            var home = UIManager.ScreenManager.CurrentScreen is LevelMapScreen map ? chest.Parent!.ToLocal(map.LevelUpButtonPlace) : rest;
            var start = rest + new Vector2(0, 90 * Ease.OutQuad(leap));
            chest.Position = Vector2.Lerp(start, home, way) + new Vector2(0, 260 * MathF.Sin(way * MathF.PI));
            chest.Rotation = 14 * MathF.Sin(way * MathF.Tau);
            chest.Scale = new(1 + .35f * MathF.Sin(Math.Min(1, time / .6f) * MathF.PI) - .25f * way);
        };
    }

    static Action<float> BindSpin(SceneObject key)
    {
        var (group, rest) = (key.GetOrAdd<Group>(), key.Position);
        return time =>
        {
            var share = time / .7f;
            group.Alpha = Math.Min(1, share * 4);
            key.Position = rest + new Vector2(0, 160 * (1 - Ease.OutBounce(share)));
            key.Rotation = 360 * (1 - Ease.OutCubic(share));
            key.Scale = new(Ease.OutBack(share));
        };
    }

    static Action<float> BindFloat(SceneObject key)
    {
        var (group, rest) = (key.GetOrAdd<Group>(), key.Position);
        return time =>
        {
            var turn = time / 2.4f * MathF.Tau;
            (group.Alpha, key.Scale, key.Rotation) = (1, Vector2.One, 5 * MathF.Sin(turn));
            key.Position = rest + new Vector2(0, 8 - 8 * MathF.Cos(2 * turn));
        };
    }

    /// <summary>Shakes itself free and is gone upwards.</summary>
    static Action<float> BindLost(SceneObject key)
    {
        var (group, rest) = (key.GetOrAdd<Group>(), key.Position);
        return time =>
        {
            var (shake, rise) = (Math.Min(1, time / .3f), Ease.InQuad(Math.Max(0, (time - .25f) / .55f)));
            key.Rotation = 16 * MathF.Sin(shake * 3 * MathF.Tau) * (1 - shake);
            key.Position = rest + new Vector2(60 * MathF.Sin(rise * MathF.Tau), 620 * rise);
            key.Scale = new(1 + .2f * MathF.Sin(shake * MathF.PI), 1 + .2f * MathF.Sin(shake * MathF.PI) + .4f * rise);
            group.Alpha = 1 - rise * rise;
        };
    }

    /// <summary>Wider and lower by a share, or the other way round.</summary>
    static void Squash(SceneObject thing, float by) => thing.Scale = new(1 + by, 1 - by);
}
