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

    public List<HintData> FindAllHints()
    {
        var hints = new List<HintData>();
        hinter.FindAllHints(hints);
        return hints;
    }

    /// <summary>Rearranges the pieces; false when no arrangement with a move was found.</summary>
    public bool Shuffle() => shuffler.Shuffle();

    public bool IsGridStable() => Loc.Grid.IsStable();

    /// <summary>True when the player can move and nothing would go off by itself.</summary>
    public bool IsGridCorrectToStart() => !matcher.HasMatches() && IsGridStable() && FindHint() != null;
}
