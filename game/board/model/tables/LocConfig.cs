namespace Loc.Models.Config;

/// <summary>The board's fixed measures, and one copy of each rule table for the level.</summary>
public sealed class LocConfig
{
    /// <summary>Seconds: the unit of most board durations.</summary>
    public const float StepTime = .32f;

    /// <summary>Width and height of a cell in board units.</summary>
    public const int CellSize = 160;

    public const float TimeScale = 1;

    /// <summary>Seconds without a move before the board shows one.</summary>
    public const float DEF_HINT_TIME = 2;

    /// <summary>The hit points of a full elements basket.</summary>
    public const int ElementsInBasket = 8;

    /// <summary>How many matches of one turn earn each level of compliment.</summary>
    public static IReadOnlyList<int> ComplementMinValues { get; } = [5, 7, 10];

    /// <summary>Kinds that stand for several pieces each, and for how many.</summary>
    public static IReadOnlyDictionary<ElementType, int> IncludedElements { get; } =
        new Dictionary<ElementType, int> { [ElementType.ElementsBasketBlocker] = ElementsInBasket };

    /// <summary>The moves that are left when the goals are met turn into bombs.</summary>
    public static bool MovesToBombConvertEnabled => true;

    public PathsConfig Paths { get; } = new();
    public FiguresConfig Figures { get; } = new();
    public ReactionsConfig Reactions { get; } = new();
    public ScoringConfig Scoring { get; } = new();

    /// <summary>A removed piece of this kind flies to the goal panel.</summary>
    public static bool CanFlyToGoal(ElementType type) => PieceTable.Of(type) is { CanFlyToGoal: true };
}
