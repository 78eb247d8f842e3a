using Kind = Loc.Models.Types.ElementType;

namespace Loc.View.Animations;

/// <summary>Leads from the names by which the rules ask for effects to their animations. Hits and growth stand with the kinds of pieces.</summary>
public static class EffectTable
{
    const string Converted = SpawnAnimation.RELEASE_EVENT_NAME, Kill = "event_kill";

    static readonly EffectClip bombAdd = new("bomb-add", 26, Converted, 11) { Pieces = [Kind.Simple] };
    static readonly EffectClip colourBirth = new("colour-birth", 32, Converted, 15) { Pieces = [Kind.Simple] };

    /// <summary>Names end in a colour, in hit points or in nothing. The first row with which a name begins holds.</summary>
    public static readonly (string Name, EffectClip Clip)[] Rows =
    [
        ("Match/SimpleMatchAnimation", new("match-burst", 21) { Pieces = [Kind.Simple] }),
        ("Match/MatchTaskAnimation", new("match-burst-goal", 24)),
        ("Match/Treasure", new("treasure-found", 40)),
        ("HintAnimation", new("hint-glow", 106) { IsCalm = true }),
        ("Shuffle", new("whirlwind", 54)),

        ("Spawn/ColorBomb/", colourBirth),
        ("Spawn/", new("bomb-birth", 27, Converted, 13) { Pieces = [Kind.Simple] }),

        ("Explosions/LineExplosions/", new("line-blast", 27)),
        ("Explosions/AreaBomb/GreatBlast", new("great-blast", 36) { Pieces = [Kind.AreaBomb] }),
        ("Explosions/AreaBomb/", new("area-blast", 30) { Pieces = [Kind.AreaBomb] }),
        ("Explosions/FlyBomb/FlyBombStart", new("fly-start", 26) { Done = 17, Pieces = [Kind.FlyBomb] }),
        ("Explosions/FlyBomb/FlyBombHit", new("fly-hit", 22)),
        ("Explosions/ColorBomb/ColorBombStart_ColorGyper",
            new("colour-twin-start", 30, Converted, 12) { Pieces = [Kind.ColorBomb, Kind.ColorBomb], Born = Kind.ColorBomb }),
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
        ("Explosions/Gyper/DirectedArea/DirectedAreaCreation_horizontal",
            new("merge-area-row", 27, Converted, 12) { Done = 23, Born = Kind.RowBomb }),
        ("Explosions/Gyper/DirectedArea/", new("merge-area-column", 27, Converted, 12) { Done = 23, Born = Kind.ColumnBomb }),
        ("GyperMatch/FLyPlusFly/", new("merge-fly-fly", 27, Converted, 12) { Born = Kind.FlyBomb }),
        ("GyperMatch/FLyPlusArea/", new("merge-fly-load", 27, Converted, 12) { Done = 26, Born = Kind.FlyPlusArea }),
        ("GyperMatch/FLyPlusLine/", new("merge-fly-load", 27, Converted, 12) { Done = 26, Born = Kind.FlyPlusLine }),
        ("SpinShooter/SpinShooterShot", new("shot", 36) { Pieces = [Kind.SpinShooter] }),

        ("Explosions/BlockerLock/BlockerLockClick", new("lock-rattle", 20)),
        ("SideVulnerable/SimpleSideVulnerableDestroying", new("snail-free", 32) { Pieces = [Kind.SideVulnerable] }),

        ("Boosters/BombBooster", new("bomb-booster", 52, Kill, 26)),
        ("Explosions/ColorBoosterHit/", new("note-hit", 26)),
        ("DropDown/DropDownCollectAnimation", new("jar-caught", 30)),
        ("Lighter/LighterIdle", new("lantern-glow", 120) { IsCalm = true }),
        .. PieceTable.All.OfType<BombKind>().Select(Birth),
        .. PieceTable.All.OfType<BlockerKind>().SelectMany(Hits),
    ];

    static readonly EffectClip standIn = new("crust-hit", 20);

    /// <param name="path">What the rules ask for. A name that is not in the table is told to the log, and something small is shown.</param>
    public static EffectClip Find(string path)
    {
        if (Array.Find(Rows, row => path.AsSpan(Effector.EffectsRoot.Length).StartsWith(row.Name)).Clip is { } clip) return clip;
        Log.Warning($"No effect is called {path}.");
        return standIn;
    }

    static string Name(string path) => path[Effector.EffectsRoot.Length..];

    static (string, EffectClip) Birth(BombKind bomb) =>
        ($"{bomb.Type}/{bomb.Type}Add", (bomb.IsColored ? bombAdd : colourBirth) with { Born = bomb.Type });

    static IEnumerable<(string, EffectClip)> Hits(BlockerKind blocker)
    {
        var clips = blocker.Hits.ToArray();
        if (blocker.FallsApart) clips[0] = clips[0] with { Pieces = [blocker.Type] };
        for (var hp = 1; hp < clips.Length; hp++) yield return (Name(Effector.HitPath(blocker.Type, hp)), clips[hp - 1]);
        yield return (Name(Effector.HitPath(blocker.Type, 1)).TrimEnd('1'), clips[^1]);
        if (blocker.Growth is { } growth) yield return (Name(Effector.GrowthPath(blocker.Type)), growth);
    }
}
