namespace Loc.View.Animations;

/// <summary>
/// Makes the effects of the board from the names by which the rules ask for them. Names end in a colour, in hit points or in nothing;
/// what differs only in that shares an animation.
/// </summary>
static class EffectTemplates
{
    const string PrimitivesRoot = "Primitives/";

    /// <summary>The first name that a path begins with holds. Where a piece stands behind it, the effect begins with that piece.</summary>
    static readonly (string Path, EffectClip Clip, ElementType Piece)[] Clips =
    [
        ("Match/SimpleMatchAnimation", EffectClip.MatchBurst, ElementType.Simple),
        ("Match/MatchTaskAnimation", EffectClip.GoalBurst, ElementType.Null),
        ("HintAnimation", EffectClip.Hint, ElementType.Null),
        ("Explosions/LineExplosions/", EffectClip.LineBlast, ElementType.RowBomb),
        ("Explosions/AreaBomb/", EffectClip.AreaBlast, ElementType.AreaBomb),
        ("Explosions/FlyBomb/FlyBombStart", EffectClip.FlyStart, ElementType.FlyBomb),
        ("Explosions/FlyBomb/FlyBombHit", EffectClip.FlyHit, ElementType.Null),
        ("Explosions/ColorBomb/ColorBombStart", EffectClip.ColourBombStart, ElementType.ColorBomb),
        ("Explosions/ColorBomb/ColorBombLoop", EffectClip.ColourBombLoop, ElementType.ColorBomb),
        ("Explosions/ColorBomb/ColorBombFinish", EffectClip.ColourBombFinish, ElementType.ColorBomb),
        ("Explosions/ColorBomb/ColorBombAttack", EffectClip.FlyHit, ElementType.Null),
        ("Explosions/ColorBoosterHit/", EffectClip.FlyHit, ElementType.Null),
        ("Explosions/SimpleBlocker/SimpleBlockerExplosion_1", EffectClip.CrustCrumble, ElementType.SimpleBlocker),
        ("Explosions/SimpleBlocker/", EffectClip.CrustHit, ElementType.Null),
        ("Explosions/Jelly/", EffectClip.JellyBurst, ElementType.Null),
        ("Explosions/BlockerLock/BlockerLockExplosion", EffectClip.LockBurst, ElementType.BlockerLock),
        ("Explosions/BlockerLock/", EffectClip.CrustHit, ElementType.Null),
        ("Explosions/Gyper/", EffectClip.Birth, ElementType.Null),
        ("GyperMatch/FLyPlusArea/", EffectClip.FlyStart, ElementType.FlyPlusArea),
        ("GyperMatch/FLyPlusLine/", EffectClip.FlyStart, ElementType.FlyPlusLine),
        ("GyperMatch/", EffectClip.FlyStart, ElementType.FlyBomb),
        ("Explosions/SpreadingBlocker/", EffectClip.CrustCrumble, ElementType.SpreadingBlocker),
        ("Explosions/AlternativeSpreadingBlocker/", EffectClip.CrustCrumble, ElementType.AlternativeSpreadingBlocker),
        ("Explosions/GainerBlocker/", EffectClip.CrustCrumble, ElementType.GainerBlocker),
        ("Explosions/ElementsBasketBlocker/", EffectClip.Collect, ElementType.Null),
        ("MovableBlockerHit", EffectClip.CrustCrumble, ElementType.MovableBlocker),
        ("WakeUpBlocker/", EffectClip.Collect, ElementType.Null),
        ("SideVulnerable/", EffectClip.Collect, ElementType.Null),
        ("SpinShooter/", EffectClip.FlyHit, ElementType.SpinShooter),
        ("Boosters/HummerBooster", EffectClip.Hammer, ElementType.Null),
        ("Boosters/BombBooster", EffectClip.Bomb, ElementType.Null),
        ("DropDown/DropDownCollectAnimation", EffectClip.Collect, ElementType.Null),
        ("Lighter/", EffectClip.Collect, ElementType.Null),
        ("Spawn/", EffectClip.Birth, ElementType.Null),
        ("AreaBomb/", EffectClip.Birth, ElementType.Null),
        ("RowBomb/", EffectClip.Birth, ElementType.Null),
        ("ColumnBomb/", EffectClip.Birth, ElementType.Null),
        ("FlyBomb/", EffectClip.Birth, ElementType.Null),
        ("ColorBomb/", EffectClip.Birth, ElementType.Null),
        ("", EffectClip.CrustHit, ElementType.Null),
    ];

    public static Action<SceneObject>? Find(string path)
    {
        if (!path.StartsWith(Effector.EffectsRoot, StringComparison.OrdinalIgnoreCase)) return null;
        var name = path[Effector.EffectsRoot.Length..];
        if (name.StartsWith(PrimitivesRoot)) return thing => thing.Add(MakeMover(Enum.Parse<ElementType>(name[PrimitivesRoot.Length..])));
        return name switch
        {
            "Explosions/ElementsBasketBlocker/ElementsBasketBlocker_Explosion" => thing =>
            {
                thing.Add<Sprite>().Name = "blockers/basket-open";
                thing.Add(MakeAnimation(name));
            },
            "Explosions/FlashExplosion" => static thing => thing.Add<Flash>(),
            "Explosions/ColorExplosion" => static thing => thing.Add<PointExplossion>(),
            _ => thing => thing.Add(MakeAnimation(name)),
        };
    }

    static ConfiguredDragonBonesAnimation MakeAnimation(string name)
    {
        var (_, clip, piece) = Array.Find(Clips, known => name.StartsWith(known.Path));
        // Names count colours from 1; of hit points nothing but the first picture is asked for.
        var color = char.IsDigit(name[^1]) ? name[^1] - '1' : 0;
        return name.StartsWith("Spawn/")
            ? new SpawnAnimation { Clip = clip, Color = color }
            : new ConfiguredDragonBonesAnimation { Clip = clip, Color = color, Piece = piece };
    }

    static BaseAnimationMover MakeMover(ElementType type) => type switch
    {
        ElementType.FlyBomb or ElementType.FlyPlusArea or ElementType.FlyPlusLine => new FlyBombMover { type = type },
        ElementType.WakeUpBlocker => new WakeUpBlockerMover { type = type },
        ElementType.ColorBoosterParticle => new ColorBoosterParticleMover { type = type },
        _ => new BaseAnimationMover { type = type },
    };
}
