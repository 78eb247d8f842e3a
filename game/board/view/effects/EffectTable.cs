using Kind = Loc.Models.Types.ElementType;

namespace Loc.View.Animations;

/// <summary>Leads from the names by which the rules ask for effects to their animations.</summary>
public static class EffectTable
{
    const string Converted = SpawnAnimation.RELEASE_EVENT_NAME, Kill = "event_kill";

    /// <summary>Names end in a colour, in hit points or in nothing. The first row with which a name begins holds.</summary>
    public static readonly (string Name, EffectClip Clip)[] Rows =
    [
        ("Match/SimpleMatchAnimation", new("match-burst", 21) { Pieces = [Kind.Simple] }),
        ("Match/MatchTaskAnimation", new("match-burst-goal", 24)),
        ("Match/Treasure", new("treasure-found", 40)),
        ("HintAnimation", new("hint-glow", 106)),
        ("Shuffle", new("whirlwind", 54)),

        ("Spawn/ColorBomb/", new("colour-birth", 32, Converted, 15) { Pieces = [Kind.Simple] }),
        ("Spawn/", new("bomb-birth", 27, Converted, 13) { Pieces = [Kind.Simple] }),
        ("AreaBomb/AreaBombAdd", new("bomb-add", 26, Converted, 11) { Pieces = [Kind.Simple], Born = Kind.AreaBomb }),
        ("RowBomb/RowBombAdd", new("bomb-add", 26, Converted, 11) { Pieces = [Kind.Simple], Born = Kind.RowBomb }),
        ("ColumnBomb/ColumnBombAdd", new("bomb-add", 26, Converted, 11) { Pieces = [Kind.Simple], Born = Kind.ColumnBomb }),
        ("FlyBomb/FlyBombAdd", new("bomb-add", 26, Converted, 11) { Pieces = [Kind.Simple], Born = Kind.FlyBomb }),
        ("ColorBomb/ColorBombAdd", new("colour-birth", 32, Converted, 15) { Pieces = [Kind.Simple], Born = Kind.ColorBomb }),

        ("StaticFlyBomb/FlyBombIdleAnimation", new("idle-hover", 108)),
        ("WakeUpBlocker/WakeUpBlocker_Idle_1", new("idle-awake", 120)),
        ("WakeUpBlocker/WakeUpBlocker_Idle", new("idle-asleep", 150)),
        ("SideVulnerable/SimpleSideVulnerableIdle", new("idle-crawl", 130)),
        ("SpinShooter/SpinShooterIdle", new("idle-simmer", 90)),
        ("DropDown/DropDownColumnBasketIdleAnimation", new("idle-rock", 100)),

        ("Explosions/LineExplosions/", new("line-blast", 27)),
        ("Explosions/AreaBomb/GreatBlast", new("great-blast", 36) { Pieces = [Kind.AreaBomb] }),
        ("Explosions/AreaBomb/", new("area-blast", 30) { Pieces = [Kind.AreaBomb] }),
        ("Explosions/FlyBomb/FlyBombStart", new("fly-start", 26) { Done = 17, Pieces = [Kind.FlyBomb] }),
        ("Explosions/FlyBomb/FlyBombHit", new("fly-hit", 22)),
        ("Explosions/ColorBomb/ColorBombStart_ColorGyper", new("colour-twin-start", 30, Converted, 12) { Pieces = [Kind.ColorBomb, Kind.ColorBomb], Born = Kind.ColorBomb }),
        ("Explosions/ColorBomb/ColorBombLoop_ColorGyper", new("colour-twin-loop", 60) { Pieces = [Kind.ColorBomb] }),
        ("Explosions/ColorBomb/ColorBombFinish_ColorGyper", new("colour-twin-finish", 40) { Pieces = [Kind.ColorBomb] }),
        ("Explosions/ColorBomb/ColorBombStart_Gyper", new("colour-merge-start", 30) { Pieces = [Kind.ColorBomb] }),
        ("Explosions/ColorBomb/ColorBombLoop_Gyper", new("colour-merge-loop", 60) { Pieces = [Kind.ColorBomb] }),
        ("Explosions/ColorBomb/ColorBombFinish_Gyper", new("colour-merge-finish", 31) { Pieces = [Kind.ColorBomb] }),
        ("Explosions/ColorBomb/ColorBombStart", new("colour-bomb-start", 30) { Pieces = [Kind.ColorBomb] }),
        ("Explosions/ColorBomb/ColorBombLoop", new("colour-bomb-loop", 60) { Pieces = [Kind.ColorBomb] }),
        ("Explosions/ColorBomb/ColorBombFinish", new("colour-bomb-finish", 31) { Pieces = [Kind.ColorBomb] }),
        ("Explosions/ColorBomb/ColorBombAttack", new("colour-strike", 20)),
        ("Explosions/Gyper/AreaArea/", new("merge-area-area", 27, Converted, 12) { Done = 23, Born = Kind.AreaBomb }),
        ("Explosions/Gyper/DirectedArea/DirectedAreaCreation_horizontal", new("merge-area-row", 27, Converted, 12) { Done = 23, Born = Kind.RowBomb }),
        ("Explosions/Gyper/DirectedArea/", new("merge-area-column", 27, Converted, 12) { Done = 23, Born = Kind.ColumnBomb }),
        ("GyperMatch/FLyPlusFly/", new("merge-fly-fly", 27, Converted, 12) { Born = Kind.FlyBomb }),
        ("GyperMatch/FLyPlusArea/", new("merge-fly-load", 27, Converted, 12) { Done = 26, Born = Kind.FlyPlusArea }),
        ("GyperMatch/FLyPlusLine/", new("merge-fly-load", 27, Converted, 12) { Done = 26, Born = Kind.FlyPlusLine }),
        ("SpinShooter/SpinShooterShot", new("shot", 36) { Pieces = [Kind.SpinShooter] }),
        ("StaticSpinShooter/", new("shot", 36)),

        ("Explosions/SimpleBlocker/SimpleBlockerExplosion_1", new("crust-crumble", 30) { Pieces = [Kind.SimpleBlocker] }),
        ("Explosions/SimpleBlocker/", new("crust-hit", 20)),
        ("Explosions/Jelly/", new("jelly-burst", 26)),
        ("Explosions/BlockerLock/BlockerLockExplosion", new("lock-burst", 28) { Pieces = [Kind.BlockerLock] }),
        ("Explosions/BlockerLock/", new("lock-rattle", 20)),
        ("Explosions/SpreadingBlocker/", new("bramble-burst", 28) { Pieces = [Kind.SpreadingBlocker] }),
        ("Explosions/AlternativeSpreadingBlocker/", new("mushroom-burst", 30) { Pieces = [Kind.AlternativeSpreadingBlocker] }),
        ("Explosions/GainerBlocker/", new("candle-hit", 26)),
        ("Explosions/ElementsBasketBlocker/", new("basket-full", 40)),
        ("MovableBlockerHit", new("nut-crack", 27)),
        ("WakeUpBlocker/WakeUpBlocker_Hit_1", new("wake-up", 28)),
        ("WakeUpBlocker/", new("leaf-rustle", 26)),
        ("SideVulnerable/SimpleSideVulnerableDestroying", new("snail-free", 32) { Pieces = [Kind.SideVulnerable] }),
        ("SideVulnerable/", new("snail-hit", 24)),
        ("Grow/SpreadingBlocker", new("bramble-grow", 25)),
        ("Grow/AlternativeSpreadingBlocker", new("mushroom-grow", 25)),
        ("Grow/", new("candle-grow", 25)),

        ("Boosters/BombBooster", new("bomb-booster", 52, Kill, 26)),
        ("Explosions/ColorBoosterHit/", new("note-hit", 26)),
        ("DropDown/DropDownCollectAnimation", new("jar-caught", 30)),
        ("Lighter/LighterActivation", new("lantern-lit", 30)),
        ("Lighter/LighterIdle", new("lantern-glow", 120)),
    ];

    static readonly EffectClip standIn = new("crust-hit", 20);

    /// <param name="path">What the rules ask for. A name that is not in the table is told to the log, and something small is shown.</param>
    public static EffectClip Find(string path)
    {
        if (Array.Find(Rows, row => path.AsSpan(Effector.EffectsRoot.Length).StartsWith(row.Name)).Clip is { } clip) return clip;
        Log.Warning($"No effect is called {path}.");
        return standIn;
    }
}
