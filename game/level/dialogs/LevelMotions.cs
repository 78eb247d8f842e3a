/// <summary>The motions of a level's dialogs. Every object can play them, by these names.</summary>
static class LevelMotions
{
    public const string
        Star = "star in",
        Praise = "praise",
        RaysIn = "rays in",
        Rays = "rays",
        Lean = "lean",
        Breathe = "breathe";

    /// <summary>When the star touches its place.</summary>
    public const float StarLands = .24f;

    public static void AddTo(Clips clips)
    {
        clips.Add(new(Star, .4f, BindStar));
        clips.Add(new(Praise, 1.4f, BindPraise));
        clips.Add(new(RaysIn, .6f, BindRaysIn));
        clips.Add(new(Rays, 40, static thing => time => thing.Rotation = -360 * time / 40, Loops: true));
        clips.Add(new(Lean, 2.8f, static thing => time =>
            thing.Rotation = time < .8f ? 8 * MathF.Sin(time / .8f * 2 * MathF.Tau) * (1 - time / .8f) : 0, Loops: true));
        clips.Add(new(Breathe, 1.2f, static thing =>
        {
            var group = thing.GetOrAdd<Group>();
            return time => group.Alpha = .8f + .2f * MathF.Cos(time / 1.2f * MathF.Tau);
        }, Loops: true));
    }

    /// <summary>Falls onto its place from before it, and gives a little.</summary>
    static Action<float> BindStar(SceneObject star)
    {
        var group = star.GetOrAdd<Group>();
        return time =>
        {
            group.Alpha = Math.Min(1, time * 10);
            star.Scale = new(
                time < StarLands ? 2.2f - 1.35f * Ease.InQuad(time / StarLands) : .85f + .15f * Ease.OutBack((time - StarLands) / (.4f - StarLands)));
        };
    }

    static Action<float> BindPraise(SceneObject text)
    {
        const float In = .3f, Out = 1.1f;
        var (group, rest) = (text.GetOrAdd<Group>(), text.Position);
        return time =>
        {
            var leaving = Math.Max(0, (time - Out) / .3f);
            text.Scale = new(.3f + .7f * Ease.OutBack(Math.Min(1, time / In)));
            text.Position = rest + new Vector2(0, 160 * Ease.InQuad(leaving));
            group.Alpha = Math.Min(1, time / In * 3) * (1 - leaving);
        };
    }

    static Action<float> BindRaysIn(SceneObject rays)
    {
        var group = rays.GetOrAdd<Group>();
        return time =>
        {
            var share = Ease.OutQuad(time / .6f);
            (group.Alpha, rays.Scale) = (share, new(.6f + .4f * share));
        };
    }
}
