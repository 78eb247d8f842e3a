/// <summary>The motions of a level's button.</summary>
static class MapLevelClips
{
    public const string Unlock = "Level_icon_noactive_to_player";
    public const string Done = "Level_icon_player_to_done";
    public const string Idle = "Level_icon_player_static";
    public const string StarOpen = "Level_icon_star_to_active";

    /// <summary>How large a star is when it lands, before it settles into its place.</summary>
    public const float StarInFlight = 1.5f;

    public static void AddTo(Clips clips)
    {
        clips.Add(new(Unlock, .7f, BindUnlock));
        clips.Add(new(Done, .6f, BindDone));
        clips.Add(new(Idle, 2, BindIdle, Loops: true));
        clips.Add(new(StarOpen, .35f, static star => time => star.Scale = new(StarInFlight + (1 - StarInFlight) * Ease.OutBack(time / .35f))));
    }

    /// <summary>The closed level shakes itself, and the flower unfolds over it and brings the number.</summary>
    static Action<float> BindUnlock(SceneObject level)
    {
        const float Opened = .4f, Covered = .6f;
        var (locked, current, done, number) = Looks(level);
        return time =>
        {
            var share = time / .7f;
            done.IsOn = false;
            locked.IsOn = share < Covered;
            current.IsOn = share >= Opened;
            locked.Rotation = share is > 0 and < Opened ? 6 * MathF.Sin(share * 60) : 0;
            locked.Scale = new(1 + .1f * Math.Min(share / Opened, 1));
            number.Scale = current.Scale = new(share < Opened ? 0 : Ease.OutBack((share - Opened) / (1 - Opened)));
        };
    }

    /// <summary>The flower folds up, and the completed level turns over into its place.</summary>
    static Action<float> BindDone(SceneObject level)
    {
        var (locked, current, done, number) = Looks(level);
        return time =>
        {
            var share = time / .6f;
            number.Scale = Vector2.One;
            locked.IsOn = false;
            current.IsOn = share < .5f;
            done.IsOn = share >= .5f;
            current.Scale = new(1 - Ease.InBack(Math.Min(2 * share, 1)), 1);
            if (share >= .5f) done.Scale = new(Ease.OutBack(2 * share - 1), 1);
        };
    }

    static Action<float> BindIdle(SceneObject level)
    {
        const float Ways = 10;
        var (_, current, _, _) = Looks(level);
        return time =>
        {
            // In ways too short to be seen, so that there is seldom something to draw.
            var wave = MathF.Round(Ways * MathF.Sin(time * MathF.PI)) / Ways;
            current.Scale = new(1 + .03f * wave);
            current.Rotation = 4 * wave;
        };
    }

    static (SceneObject Locked, SceneObject Current, SceneObject Done, SceneObject Number) Looks(SceneObject level) =>
        (level.Child("locked")!, level.Child("current")!, level.Child("done")!, level.Parent!.Child("numberPlace")!);
}
