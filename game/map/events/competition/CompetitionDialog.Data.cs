namespace Gameplay.Competition;

public sealed partial class CompetitionDialog
{
    /// <param name="data">The contest that is shown.</param>
    /// <param name="items">Its table.</param>
    /// <param name="withReward">It is over: what follows is the prize.</param>
    public sealed record DialogData(CompetitionConfig.Data data, IReadOnlyList<CompetitionPlaceItem> items, bool withReward);
}
