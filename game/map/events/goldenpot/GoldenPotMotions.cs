namespace Gameplay.GoldenPot;

/// <summary>How the pot moves. It always stands on its foot.</summary>
static class GoldenPotMotions
{
    public const string Breathe = "safe_animation_static", Gulp = "safe_animation_open", Rock = "safe_animation_full";

    const float GulpSeconds = 1.6f, RockSeconds = 2.6f;

    public static void AddTo(Clips clips)
    {
        clips.Add(new(Breathe, 2, static pot => Stand(pot, static time => (.025f * MathF.Sin(time * MathF.PI), 0)), Loops: true));
        clips.Add(new(Gulp, GulpSeconds, static pot => Stand(pot, PoseGulp)));
        clips.Add(new(Rock, RockSeconds, static pot => Stand(pot, static time =>
            (.03f * MathF.Sin(time * MathF.Tau), 7 * MathF.Sin(time * MathF.Tau) * (1 - time / RockSeconds)))));
    }

    /// <summary>Swallows diamond after diamond, each with less effort.</summary>
    static (float Squash, float Turn) PoseGulp(float time)
    {
        var calm = 1 - time / GulpSeconds;
        return (.14f * MathF.Sin(time * 4 * MathF.Tau) * calm * calm, 2.5f * MathF.Sin(time * 2 * MathF.Tau) * calm);
    }

    static Action<float> Stand(SceneObject pot, Func<float, (float Squash, float Turn)> pose)
    {
        var (rest, half) = (pot.Position, pot.Lay().Size.Y / 2);
        return time =>
        {
            var (squash, turn) = pose(time);
            (pot.Scale, pot.Rotation) = (new(1 + squash, 1 - squash), turn);
            pot.Position = rest - new Vector2(0, half * squash);
        };
    }
}
