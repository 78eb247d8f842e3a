namespace LevelTool;

/// <summary>Finds the number of moves that lets as many players win as the level wants, and then the scores for the stars.</summary>
static class Tune
{
    const int Games = 600, MostMoves = 90, FewestMoves = 8;

    /// <summary>The shares of the winners who get at most one star, and at most two.</summary>
    const double OneStar = .35, TwoStars = .72;

    public static int Run(List<LevelFile> levels, Order order)
    {
        foreach (var level in levels)
        {
            var (before, games) = (level.Config.Goals.Moves, order.Games ?? Games);
            var (moves, wins) = FindMoves(level, order, games);
            level.SetMoves(moves);
            SetStars(level, order, games);
            var remark = Math.Abs(wins * 100 - level.Target) > 4 ? "\tno number of moves fits" : "";
            Console.WriteLine($"{level.Number}\ttarget {level.Target}\twins {wins * 100:0}\tmoves {before} -> {moves}{remark}");
        }
        return 0;
    }

    /// <summary>
    /// Players don't look at the moves that are left, so games with many moves tell how those with fewer would have ended.
    /// A few of them show first how many are worth playing.
    /// </summary>
    static (int Moves, double Wins) FindMoves(LevelFile level, Order order, int games)
    {
        var (about, _) = Choose(level, order, games / 10, MostMoves);
        return Choose(level, order, games, Math.Min(about * 5 / 4 + 3, MostMoves));
    }

    static (int Moves, double Wins) Choose(LevelFile level, Order order, int games, int mostMoves)
    {
        level.Config.Goals.Moves = mostMoves;
        var needed = new Crowd(level.Config, order).Play(games, static game => game.PlayToGoals());
        return Enumerable.Range(FewestMoves, mostMoves - FewestMoves + 1)
            .Select(moves => (Moves: moves, Wins: (double)needed.Count(need => need <= moves) / Math.Max(needed.Count, 1)))
            .MinBy(choice => Math.Abs(choice.Wins * 100 - level.Target));
    }

    static void SetStars(LevelFile level, Order order, int games)
    {
        // The game lifts each winner to the first star, which would hide the real score.
        level.Config.Score.BaseScore = 1;
        var scores = new Crowd(level.Config, order).Play(games / 2, static game => game.Play()).Where(static game => game.HasWon)
            .Select(static game => game.Score).Order().ToList();
        if (scores.Count == 0) return;
        var (two, three) = (At(scores, OneStar), At(scores, TwoStars));
        // The game puts the second star halfway between the others. On the bar the three need room.
        level.SetStars(Round(Math.Clamp(2 * two - three, three / 4, three * 3 / 4)), Round(three));
    }

    static int At(List<int> scores, double share) => scores[(int)(share * scores.Count)];

    static int Round(int score) => (score + 250) / 500 * 500;
}
