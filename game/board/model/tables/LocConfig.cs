namespace Loc.Models.Config;

/// <summary>The board's fixed measures, and one copy of each rule table for the level.</summary>
public sealed class LocConfig
{
    /// <summary>Seconds: the unit of most board durations.</summary>
    public const float StepTime = .32f;

    /// <summary>Width and height of a cell in board units.</summary>
    public const int CellSize = 160;

    public const float TimeScale = 1;

    public PathsConfig Paths { get; } = new();
    public FiguresConfig Figures { get; } = new();
    public ReactionsConfig Reactions { get; } = new();
    public ScoringConfig Scoring { get; } = new();
}
