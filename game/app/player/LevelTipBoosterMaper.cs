/// <summary>Which booster a lesson of a level teaches.</summary>
/// <param name="TipBoosterId">The number by which the tips file names the lesson.</param>
/// <param name="UsePresetPos">The lesson points at the booster's button, and lends a booster; else at the cells where it is used.</param>
public sealed record LevelTipBoosterMaper(int LevelNum, int TipBoosterId, BoosterType TypeBooster, bool UsePresetPos);
