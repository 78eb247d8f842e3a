namespace Loc.Models.Config;

/// <summary>The bombs that come with each continue of a level.</summary>
public static class RewardsConfig
{
    static readonly ElementType[][] prefailContinueBombsCounts =
    [
        [],
        [ElementType.FlyBomb],
        [ElementType.FlyBomb, ElementType.LinearBombs],
        [ElementType.FlyBomb, ElementType.AreaBomb, ElementType.ColorBomb],
    ];

    /// <summary>The first continue has number 1; later ones than the table knows get its last row.</summary>
    public static IReadOnlyList<ElementType> GetPrefailContinueReward(int continueStep) =>
        prefailContinueBombsCounts[Math.Min(continueStep, prefailContinueBombsCounts.Length) - 1];
}
