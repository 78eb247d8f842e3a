namespace Loc.Models.Config;

/// <summary>The points for everything that scores.</summary>
public sealed class ScoringConfig;
