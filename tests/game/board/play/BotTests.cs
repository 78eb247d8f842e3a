using Loc.Bot;

namespace Tests;

public class BotTests
{
    [Fact]
    public void The_same_level_seed_and_moves_give_the_same_game()
    {
        var games = new BotResult[8];
        Parallel.For(0, games.Length, i =>
        {
            using var game = new BotGame(RandomLevel.Create(5), seed: i / 4, BotSkill.AnyMove);
            games[i] = game.Play();
        });
        Assert.Equal(2, games.Distinct().Count());
    }

    [Fact]
    public void A_game_goes_the_same_way_whether_somebody_looks_or_not() =>
        Assert.All(Enumerable.Range(0, 12), static number => Assert.Equal(Play(number, isWatched: true), Play(number, isWatched: false)));

    static (BotResult Result, int Lot) Play(int number, bool isWatched)
    {
        using var game = new BotGame(RandomLevel.Create(number), number, isWatched: isWatched);
        return (game.Play(), game.Host.Random.Next());
    }

    /// <summary>A short form of what <c>benchmarks -- soak</c> does at length.</summary>
    [Fact]
    public void Random_levels_of_all_kinds_come_to_an_end_and_leave_the_board_whole() =>
        Assert.Empty(
            Enumerable.Range(0, 100).AsParallel()
                .Select(number => Soak.Play(number) is { } fault ? $"level {number}: {fault}" : null).OfType<string>());
}
