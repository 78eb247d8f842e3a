namespace ContentBuilder.Effects;

/// <summary>All effects, and the colours that the game fills into them.</summary>
static class EffectFiles
{
    static IEnumerable<Effect> All =>
    [
        Matches.MatchBurst("match-burst", goal: false),
        Matches.MatchBurst("match-burst-goal", goal: true),
        Matches.BombBirth(),
        Bombs.LineBlast(),
        Bombs.AreaBlast(),
        Bombs.FlyStart(),
        Bombs.FlyHit(),
        ColourBombs.Start(),
        ColourBombs.Loop(),
        ColourBombs.Finish(),
        Blockers.CrustHit(),
        Blockers.CrustCrumble(),
        Blockers.JellyBurst(),
        Blockers.LockBurst(),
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
