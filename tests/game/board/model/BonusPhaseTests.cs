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
}
