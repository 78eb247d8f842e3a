namespace Loc.View.Animations;

/// <summary>
/// An animation of the board's effects, and how long the rules wait for it. That stands here and not in the file alone, since the game
/// keeps its pace where nothing is drawn, or a file is missing.
/// </summary>
/// <param name="Name">The file below "animations/effects".</param>
/// <param name="Done">The frame at which its end is reported, where the game takes over before the last dust has settled.</param>
/// <param name="Event">The moment in it that rules wait for, at <paramref name="EventFrame"/>.</param>
public sealed record EffectClip(string Name, int Frames, string? Event = null, int EventFrame = 0, int? Done = null)
{
    const string Kill = "event_kill";

    public static readonly EffectClip
        MatchBurst = new("match-burst", 21),
        GoalBurst = new("match-burst-goal", 21),
        Birth = new("bomb-birth", 27, SpawnAnimation.RELEASE_EVENT_NAME, 13),
        LineBlast = new("line-blast", 27),
        AreaBlast = new("area-blast", 30),
        FlyStart = new("fly-start", 26, Done: 17),
        FlyHit = new("fly-hit", 22),
        ColourBombStart = new("colour-bomb-start", 30),
        ColourBombLoop = new("colour-bomb-loop", 60),
        ColourBombFinish = new("colour-bomb-finish", 31),
        CrustHit = new("crust-hit", 20),
        CrustCrumble = new("crust-crumble", 30),
        JellyBurst = new("jelly-burst", 26),
        LockBurst = new("lock-burst", 28),
        Hint = new("hint-glow", 106),
        Hammer = new("hammer-hit", 40, Kill, 18),
        Bomb = new("bomb-booster", 52, Kill, 26),
        Collect = new("collect-glow", 26);
}
