/// <summary>An offer to go on when the moves are used up.</summary>
/// <param name="attemp">The number of this offer in the level, from 1.</param>
/// <param name="reward">The bombs that come with the moves, from the second offer on.</param>
/// <param name="goals">What the level still asks for.</param>
public sealed record PrefailDialogData(int attemp, List<BombToAddData> reward, List<IGoal> goals);
