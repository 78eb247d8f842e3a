/// <summary>What moves at the Lucky Box.</summary>
static class LuckyBoxMotions
{
    public const string
        Open = "LuckyBox_pressent_idle_out",
        Close = "LuckyBox_pressent_open_idle",
        Ready = "LuckyBox_pressent_ready_open",
        Win = "LuckyBox_pressent_open",
        Reveal = "LuckyBox_pressent_open_idle_revers",
        CloudsIn = "LuckyBox_vfx_clouds_in",
        Clouds = "LuckyBox_vfx_clouds_loop",
        CloudsOut = "LuckyBox_vfx_clouds_out",
        TutorIn = "tutorialScreen2",
        TutorOut = "tutorialScreenOut",
        Arrow = "ArrowTip",
        Icon = "LuckyBoxIcon_idle_available",
        Rays = "LuckyBoxRewardVFXBg",
        JackpotRays = "LuckyBoxRewardJackpot_VFXBg";

    public const float CloseSeconds = .5f;

    const float WinSeconds = .9f, Springs = .4f;

    public static void AddTo(Clips clips)
    {
        clips.Add(new(Open, 2.4f, static box =>
        {
            var parts = new BoxParts(box);
            return time => parts.Pose(isOpen: true, prize: 1, lift: 8 * MathF.Sin(time / 2.4f * MathF.Tau));
        }, Loops: true));
        clips.Add(new(Close, CloseSeconds, static box => BindClosing(box, static time => time)));
        clips.Add(new(Reveal, CloseSeconds, static box => BindClosing(box, static time => CloseSeconds - time)));
        clips.Add(new(Ready, 1.6f, BindReady, Loops: true));
        clips.Add(new(Win, WinSeconds, BindWin));
        clips.Add(new(CloudsIn, .5f, static clouds => BindClouds(clouds, static (time, late) =>
            (Ease.OutBack(Math.Clamp((time - late * .2f) / .3f, 0, 1)), 1, 0))));
        clips.Add(new(Clouds, .8f, static clouds => BindClouds(clouds, static (time, late) =>
            (1 + .08f * MathF.Sin((time / .4f + late) * MathF.Tau), 1, time / .8f))));
        clips.Add(new(CloudsOut, .5f, static clouds => BindClouds(clouds, static (time, _) =>
            (1 + .5f * Ease.OutQuad(time / .5f), 1 - time / .5f, 0))));
        clips.Add(new(TutorIn, .4f, static tutor => BindTutor(tutor, static time => Ease.OutBack(time / .4f))));
        clips.Add(new(TutorOut, .3f, static tutor => BindTutor(tutor, static time => 1 - Ease.InQuad(time / .3f))));
        clips.Add(new(Arrow, .8f, BindArrow, Loops: true));
        clips.Add(new(Icon, 2.4f, BindIcon));
        clips.Add(new(Rays, 6, static rays => BindRays(rays, .04f), Loops: true));
        clips.Add(new(JackpotRays, 6, static rays => BindRays(rays, .1f), Loops: true));
    }

    /// <summary>The prize sinks into the box, and the lid falls.</summary>
    static Action<float> BindClosing(SceneObject box, Func<float, float> at)
    {
        var parts = new BoxParts(box);
        return time =>
        {
            var share = at(time) / CloseSeconds;
            var sunk = Ease.InBack(Math.Min(1, share / .6f));
            var squash = share > .6f ? .16f * MathF.Sin((share - .6f) / .4f * MathF.PI) : 0;
            parts.Pose(isOpen: share < .6f, prize: 1 - sunk, lift: -50 * sunk, squash);
        };
    }

    /// <summary>Sways, and hops once.</summary>
    static Action<float> BindReady(SceneObject box)
    {
        var parts = new BoxParts(box);
        return time =>
        {
            var hop = Math.Clamp((time - 1.1f) / .4f, 0, 1);
            parts.Pose(isOpen: false, squash: -.07f * MathF.Sin(hop * MathF.Tau), turn: 4 * MathF.Sin(time / 1.6f * MathF.Tau),
                hop: 22 * MathF.Sin(hop * MathF.PI));
        };
    }

    /// <summary>Shakes, ducks and springs open, and the prize leaps out.</summary>
    static Action<float> BindWin(SceneObject box)
    {
        var parts = new BoxParts(box);
        return time =>
        {
            var (shake, spring) = (Math.Min(1, time / Springs), Math.Max(0, (time - Springs) / (WinSeconds - Springs)));
            if (spring == 0) parts.Pose(isOpen: false, squash: .18f * Ease.InQuad(shake), turn: 7 * shake * MathF.Sin(shake * 4 * MathF.Tau));
            else
                parts.Pose(isOpen: true, prize: Ease.OutBack(spring), lift: 60 * MathF.Sin(spring * MathF.PI),
                    squash: -.16f * MathF.Cos(spring * 2.5f * MathF.PI) * (1 - spring));
        };
    }

    /// <param name="pose">Size, strength and the share of a slow churning, by time and by how late the cloud comes.</param>
    static Action<float> BindClouds(SceneObject clouds, Func<float, float, (float Size, float Alpha, float Churn)> pose)
    {
        var group = clouds.GetOrAdd<Group>();
        return time =>
        {
            for (var i = 0; i < clouds.Children.Count; i++)
            {
                var (size, alpha, churn) = pose(time, (float)i / clouds.Children.Count);
                var cloud = clouds.Children[i];
                (cloud.Scale, group.Alpha) = (new(size), alpha);
                cloud.Rotation = (i % 2 == 0 ? 10 : -10) * MathF.Sin(churn * MathF.Tau);
            }
        };
    }

    /// <summary>Quorra rises behind the frame while the words fade in.</summary>
    static Action<float> BindTutor(SceneObject tutor, Func<float, float> shareAt)
    {
        var quorra = tutor.FindBelow<AnimationPlayer>(inactive: true)!.Object;
        var words = tutor.FindBelow<Label>(inactive: true)!;
        return time =>
        {
            var share = shareAt(time);
            quorra.Lay().AnchoredPosition = new(0, -560 * (1 - share));
            words.Alpha = Math.Clamp(share, 0, 1);
        };
    }

    /// <summary>Rocks in the direction in which the arrow points, which is down before it is turned.</summary>
    static Action<float> BindArrow(SceneObject arrow)
    {
        var rest = arrow.Position;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(arrow.Rotation));
        return time => arrow.Position = rest + new Vector2(sin, -cos) * 24 * MathF.Abs(MathF.Sin(time / .8f * MathF.PI));
    }

    /// <summary>Two hops, then a rest.</summary>
    static Action<float> BindIcon(SceneObject icon)
    {
        var box = icon.FindBelow<Button>(inactive: true)!.Object.Child("icon")!;
        var rest = box.Position;
        return time =>
        {
            var hops = Math.Min(time / .45f, 2);
            var hop = hops % 1;
            box.Position = rest + new Vector2(0, 18 * MathF.Sin(hop * MathF.PI));
            var squash = .08f * MathF.Sin(hop * MathF.Tau);
            box.Scale = new(1 - squash, 1 + squash);
            box.Rotation = hops < 2 ? 5 * MathF.Sin(hops * MathF.Tau) : 0;
        };
    }

    static Action<float> BindRays(SceneObject rays, float breath) => time =>
    {
        rays.Rotation = -360 / 14f * time / 6;
        rays.Scale = new(1 + breath * MathF.Sin(time / 3 * MathF.Tau));
    };
}
