namespace Loc.Models.Progress;

/// <summary>A booster that was used, and how many moves had been made by then.</summary>
public readonly record struct BoosterUsedData(BoosterType type, int move);
