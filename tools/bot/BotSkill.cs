namespace Loc.Bot;

/// <summary>How well a bot plays.</summary>
/// <param name="Notices">The share of the possible moves that it sees before each of its own.</param>
/// <param name="Slips">The share of its moves that are any move.</param>
/// <param name="KnowsGoals">It takes the move that does most for the goals; else the one that the game would hint at.</param>
public sealed record BotSkill(double Notices, double Slips, bool KnowsGoals)
{
    /// <summary>The share of its turns in which it takes a booster before it moves.</summary>
    public double Boosters { get; init; }

    /// <summary>The moves that come into question this time.</summary>
    public List<HintData> See(List<HintData> moves, Random choice)
    {
        if (choice.NextDouble() < Slips) return [moves[choice.Next(moves.Count)]];
        return Notices < 1 && moves.FindAll(_ => choice.NextDouble() < Notices) is { Count: > 0 } noticed ? noticed : moves;
    }

    /// <summary>Sees some of the moves and takes the largest match, whatever the level asks for.</summary>
    public static BotSkill Dreamer { get; } = new(.5, .2, KnowsGoals: false);

    /// <summary>Plays for the goals, misses half of the moves, and now and then just swaps. Levels are tuned to it.</summary>
    public static BotSkill Player { get; } = new(.5, .2, KnowsGoals: true);

    /// <summary>Misses nothing and takes the best move for the goals each time, but never thinks ahead.</summary>
    public static BotSkill Expert { get; } = new(1, 0, KnowsGoals: true);

    /// <summary>Follows the hints.</summary>
    public static BotSkill BestHint { get; } = new(1, 0, KnowsGoals: false);

    /// <summary>Makes any move that the game accepts.</summary>
    public static BotSkill AnyMove { get; } = new(1, 1, KnowsGoals: false);
}
