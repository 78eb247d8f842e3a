namespace LevelTool;

/// <summary>How long the board held the players of some games between a swap and the next one.</summary>
sealed class WaitShares(IReadOnlyCollection<long> steps)
{
    const int Long = 3, TooLong = 6, MostTooLong = 2, MostAtFeast = 6, LevelsOfWave = 12;

    public const string Header = "mean\tover 3 s\tover 6 s\tlongest";

    double PercentTooLong { get; } = PercentOver(steps, TooLong);

    /// <summary>What is wrong with a level that makes its players wait so. At the feast that ends each wave there is more to look at.</summary>
    public string? Judge(int level) =>
        PercentTooLong >= (level % LevelsOfWave == 0 ? MostAtFeast : MostTooLong)
            ? $"{PercentTooLong:0.0} of 100 moves hold the player for more than {TooLong} seconds."
            : null;

    public override string ToString() =>
        $"{Seconds(steps.DefaultIfEmpty().Average()):0.00} s\t{PercentOver(steps, Long):0.0} %\t"
        + $"{PercentTooLong:0.0} %\t{Seconds(steps.DefaultIfEmpty().Max()):0.0} s";

    static double PercentOver(IReadOnlyCollection<long> steps, int seconds) =>
        100.0 * steps.Count(wait => wait > seconds * Clock.StepsPerSecond) / Math.Max(steps.Count, 1);

    static double Seconds(double steps) => steps / Clock.StepsPerSecond;
}
