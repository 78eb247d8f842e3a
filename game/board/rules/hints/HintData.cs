namespace Loc.Core.Matching;

/// <summary>A swap that can be shown to the player: the piece to move, the piece it changes places with, and the cells that light up.</summary>
public sealed class HintData(Element wrongElement, Element correctElement, List<Point> highlightPoints, HintType hintType)
{
    /// <summary>The piece that stands where the figure forms.</summary>
    public Element WrongElement { get; } = wrongElement;

    /// <summary>The piece whose colour forms the figure.</summary>
    public Element CorrectElement { get; } = correctElement;

    public List<Point> HighlightPoints { get; } = highlightPoints;
    public HintType HintType { get; } = hintType;

    public bool HasLine3 { get; init; }
    public bool HasSquare { get; init; }
    public bool HasLine4 { get; init; }
    public bool HasCross { get; init; }
    public bool HasLine5 { get; init; }

    /// <summary>The cells of the largest cross, 0 without one.</summary>
    public int MaxCross { get; init; }

    public int TotalElements => HighlightPoints.Count;

    public int GetRank() => HintType switch
    {
        HintType.BombBomb => 1,
        HintType.BombSimple => 0,
        _ when HasLine5 => 100,
        _ when HasCross => MaxCross,
        _ when HasLine4 => 4,
        _ when HasSquare => 3,
        _ when HasLine3 => 2,
        _ => -1,
    };

    public bool IsBetterThan(HintData other)
    {
        var (rank, otherRank) = (GetRank(), other.GetRank());
        return rank > otherRank || rank == otherRank && TotalElements > other.TotalElements;
    }
}
