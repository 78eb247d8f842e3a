namespace Loc.View.Animations;

/// <summary>
/// Makes the effects of the board from the names by which the rules ask for them. Names end in a colour, in hit points or in nothing;
/// what differs only in that shares an animation.
/// </summary>
static class EffectTemplates
{
    const string Conversion = SpawnAnimation.RELEASE_EVENT_NAME;
    const string Kill = "event_kill";

    static readonly EffectClip Birth = new("bomb-birth", .45f, Conversion, 13 / 60f);

    /// <summary>The first name that a path begins with holds.</summary>
    static readonly (string Path, EffectClip Clip)[] Clips =
    [
        ("Match/SimpleMatchAnimation", new("match-burst", .35f)),
        ("Match/MatchTaskAnimation", new("match-burst-goal", .35f)),
        ("HintAnimation", new("hint-glow", 1.76f)),
        ("Explosions/LineExplosions/", new("line-blast", .45f)),
        ("Explosions/AreaBomb/", new("area-blast", .5f)),
        ("Explosions/FlyBomb/FlyBombStart", new("fly-start", .43f)),
        ("Explosions/FlyBomb/FlyBombHit", new("fly-hit", .37f)),
        ("Explosions/ColorBomb/ColorBombStart", new("colour-bomb-start", .5f)),
        ("Explosions/ColorBomb/ColorBombLoop", new("colour-bomb-loop", 1)),
        ("Explosions/ColorBomb/ColorBombFinish", new("colour-bomb-finish", .52f)),
        ("Explosions/ColorBomb/ColorBombAttack", new("fly-hit", .37f)),
        ("Explosions/ColorBoosterHit/", new("fly-hit", .37f)),
        ("Explosions/SimpleBlocker/SimpleBlockerExplosion_1", new("crust-crumble", .5f)),
        ("Explosions/SimpleBlocker/", new("crust-hit", .33f)),
        ("Explosions/Jelly/", new("jelly-burst", .43f)),
        ("Explosions/BlockerLock/", new("lock-burst", .47f)),
        ("Explosions/Gyper/", new("area-blast", .5f)),
        ("GyperMatch/", new("fly-start", .43f)),
        ("MovableBlockerHit", new("crust-crumble", .5f)),
        ("Boosters/HummerBooster", new("hammer-hit", .67f, Kill, 18 / 60f)),
        ("Boosters/BombBooster", new("bomb-booster", .87f, Kill, 26 / 60f)),
        ("DropDown/DropDownCollectAnimation", new("collect-glow", .43f)),
        ("Lighter/LighterIdle", new("hint-glow", 1.76f)),
        ("Spawn/", Birth),
        ("", new("crust-hit", .33f)),
    ];

    public static Action<SceneObject>? Find(string path)
    {
        if (!path.StartsWith(Effector.EffectsRoot, StringComparison.OrdinalIgnoreCase)) return null;
        var name = path[Effector.EffectsRoot.Length..];
        if (name.StartsWith("Primitives/")) return thing => thing.Add(MakeMover(Enum.Parse<ElementType>(name["Primitives/".Length..])));
        return name switch
        {
            "Explosions/FlashExplosion" => static thing => thing.Add<Flash>(),
            "Explosions/ColorExplosion" => static thing => thing.Add<PointExplossion>(),
            _ => thing => thing.Add(MakeAnimation(name)),
        };
    }

    static ConfiguredDragonBonesAnimation MakeAnimation(string name)
    {
        var clip = Array.Find(Clips, known => name.StartsWith(known.Path)).Clip;
        return name.StartsWith("Spawn/") ? new SpawnAnimation { Clip = clip } : new ConfiguredDragonBonesAnimation { Clip = clip };
    }

    static BaseAnimationMover MakeMover(ElementType type) => type switch
    {
        ElementType.FlyBomb or ElementType.FlyPlusArea or ElementType.FlyPlusLine => new FlyBombMover { type = type },
        ElementType.WakeUpBlocker => new WakeUpBlockerMover { type = type },
        ElementType.ColorBoosterParticle => new ColorBoosterParticleMover { type = type },
        _ => new BaseAnimationMover { type = type },
    };
}
