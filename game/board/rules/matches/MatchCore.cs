namespace Loc.Core.Matching;

/// <summary>The level's one door to what can be read out of its board: matches, possible moves and new arrangements.</summary>
public sealed class MatchCore : LocContext
{
    readonly Shuffler shuffler = new();
    readonly Matcher matcher = new();
    readonly Hinter hinter = new();

    public List<MatchResult> FindMatchesList(bool onlySimple) => matcher.FindMatchesList(onlySimple);

    /// <summary>The best move, or null when the board has none.</summary>
    public HintData? FindHint() => hinter.FindHint();

    public List<HintData> FindAllHints() => [.. hinter.FindHints()];

    /// <summary>Looks no further than to the first move.</summary>
    public bool CanMove() => hinter.FindHints().Any();

    /// <summary>Rearranges the pieces; false when no arrangement with a move was found.</summary>
    public bool Shuffle() => shuffler.Shuffle();

    /// <summary>
    /// True when the player can move and no match stands ready. A mould may still stand beside its colour: it takes that in afterwards, and
    /// where there are many of them no arrangement would be without.
    /// </summary>
    public bool IsGridCorrectToStart() => !matcher.HasMatches() && CanMove();
}
