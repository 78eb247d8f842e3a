using Loc.Bot;

namespace Tests.Board;

public sealed class BonusPhaseTests
{
    const string Start = """
        r g b y g b
        r r g r b y
        g b r b y g
        y g b g r b
        """;

    [Fact]
    public void The_moves_that_are_left_go_off_as_bombs_before_the_level_is_won()
    {
        using var board = Play(moves: 7);
        board.Test.Until(() => board.Level.Result != null, seconds: 60);
        var result = board.Level.Result!;
        Assert.Equal((LocState.Win, 1, 0), (board.Level.State, result.MovesSpent, board.Level.Model.Completion.Data.Value));
        Assert.InRange(result.Score, 6 * ScoringConfig.SuperModeCreateScore, int.MaxValue);
        Assert.True(result.Stars > 0);
    }

    /// <summary>So many moves are left that there is no time for a volley for each five.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(5)]
    [InlineData(null)]
    public void No_bomb_is_left_and_the_score_is_the_one_that_was_kept_whenever_the_player_skips(int? skipAfter)
    {
        using var board = Play(moves: 60);
        var flow = new Witness();
        board.Test.Host.Provide<LevelFlow>(flow);
        board.Test.Until(() => board.Level.Model.Completion.Data.Value == 0, seconds: 60);
        if (skipAfter is { } seconds)
        {
            board.Test.Seconds(seconds);
            board.Level.SkipBonus();
        }
        board.Test.Until(() => board.Level.Result != null, seconds: 60);
        board.Test.Seconds(2);
        Assert.Empty(board.Level.Grid.FindAssembliesOfType<Bomb>(false));
        AssertKept(flow, board.Level);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(8)]
    public void Who_closes_the_game_in_the_bonus_phase_loses_no_point(int after)
    {
        using var board = Play(moves: 12);
        var flow = new Witness();
        board.Test.Host.Provide<LevelFlow>(flow);
        board.Test.Until(() => board.Level.State == LocState.CompletedMode, seconds: 60);
        board.Test.Seconds(after);
        board.Level.FastComplete();
        AssertKept(flow, board.Level);
    }

    [Fact]
    public void A_booster_that_meets_the_last_goal_lets_the_board_come_to_rest_first()
    {
        using var board = PlayedBoard.From(Start, level => level.Goals.Tasks = [new() { Color = 0, Count = 1 }], refill: true);
        var level = board.Level;
        level.StartUseBooster();
        level.Grid.Hit(new(0, 0), ElementType.HummerBooster, HitType.Dirrect);
        level.Grid.Hit(new(1, 1), ElementType.HummerBooster, HitType.Dirrect);
        board.Level.FillGaps();
        board.Test.Steps(3);
        level.FinishUseBooster();
        Assert.NotEmpty(level.View.MovingElements);
        board.Test.Until(() => level.State != LocState.Play);
        Assert.Equal((LocState.CompletedMode, 0), (level.State, level.View.MovingElements.Count));
    }

    [Fact]
    public void What_was_to_end_one_level_leaves_the_next_alone()
    {
        using var board = Play(moves: 4);
        board.Test.Until(() => board.Level.Model.Completion.Data.Value == 0, seconds: 30);
        Assert.Null(board.Level.Result);
        var next = LevelStart.Build(LevelConfigText.GetDefaultLevel())!;
        board.Test.Seconds(10);
        Assert.Equal((LocState.Play, null), (next.State, next.Result));
    }

    static void AssertKept(Witness flow, Location level)
    {
        Assert.Equal((flow.Kept!.Score, flow.Kept.Stars), (level.Result!.Score, level.Result.Stars));
        Assert.Equal(level.Result.Score, level.Model.Score.Data.Value);
    }

    static PlayedBoard Play(int moves)
    {
        var board = PlayedBoard.From(Start, level =>
        {
            level.Goals.Moves = moves;
            level.Goals.Tasks = [new() { Color = 0, Count = 3 }];
        }, refill: true);
        board.Level.Queue.Add(new SwipeCommand(new(2, 1), new(0, 1)), StepQueuePriority.Automatch);
        return board;
    }

    sealed class Witness : LevelFlow
    {
        public CompleteLevelData? Kept { get; private set; }

        public override void KeepWin(CompleteLevelData data, Action announce)
        {
            Kept = data;
            announce();
        }
    }
}
