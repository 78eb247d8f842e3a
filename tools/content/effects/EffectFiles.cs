namespace ContentBuilder.Effects;

/// <summary>All effects, and the colours that the game fills into them.</summary>
static class EffectFiles
{
    static IEnumerable<Effect> All =>
    [
        Matches.MatchBurst(),
        Matches.GoalBurst(),
        Matches.BombBirth(),
        Matches.ColourBombBirth(),
        Matches.BombAdd(),
        Bombs.LineBlast(),
        Bombs.AreaBlast(),
        Bombs.GreatBlast(),
        Bombs.FlyStart(),
        Bombs.FlyHit(),
        Combinations.AreaArea(),
        Combinations.LineArea(vertical: false),
        Combinations.LineArea(vertical: true),
        Combinations.FlyFly(),
        Combinations.FlyLoad(),
        ColourBombs.Start("colour-bomb-start", Power.Alone),
        ColourBombs.Loop("colour-bomb-loop", Power.Alone),
        ColourBombs.Finish("colour-bomb-finish", Power.Alone),
        ColourBombs.Start("colour-merge-start", Power.Merged),
        ColourBombs.Loop("colour-merge-loop", Power.Merged),
        ColourBombs.Finish("colour-merge-finish", Power.Merged),
        ColourBombs.Start("colour-twin-start", Power.Twin),
        ColourBombs.Loop("colour-twin-loop", Power.Twin),
        ColourBombs.Finish("colour-twin-finish", Power.Twin),
        ColourBombs.Strike(),
        Blockers.CrustHit(),
        Blockers.CrustCrumble(),
        Blockers.JellyBurst(),
        Blockers.LockBurst(),
        Blockers.LockRattle(),
        Blockers.NutCrack(),
        Growth.BrambleBurst(),
        Growth.MushroomBurst(),
        Growth.CandleHit(),
        Growth.BrambleGrow(),
        Growth.MushroomGrow(),
        Growth.CandleGrow(),
        Animals.LeafRustle(),
        Animals.WakeUp(),
        Animals.SnailHit(),
        Animals.SnailFree(),
        Shooters.Shot(),
        Catches.JarCaught(),
        Catches.BasketFull(),
        Catches.LanternLit(),
        Catches.LanternGlow(),
        Catches.TreasureFound(),
        Helpers.NoteHit(),
        Helpers.Whirlwind(),
        Helpers.HintGlow(),
        Helpers.HammerHit(),
        Helpers.BombBooster(),
        Helpers.CollectGlow(),
    ];

    public static IEnumerable<BuiltFile> Build() =>
    [
        .. All.Select(effect => new BuiltFile($"animations/effects/{effect.Name}.json", effect.ToJson())),
        new("animations/colours.txt", string.Join('\n', Art.Colours.Select(colour => $"{colour.Light} {colour.Body} {colour.Deep}").Prepend("$light $body $deep"))),
    ];
}
