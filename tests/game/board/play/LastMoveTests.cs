namespace Tests;

public class LastMoveTests
{
    [Theory]
    [InlineData(1, LocState.CompletedMode)]
    [InlineData(4, LocState.Pause)]
    public void The_last_move_wins_when_it_reaches_the_goal_and_else_more_are_offered(int count, LocState end)
    {
        using var board = PlayedBoard.From("r r g r \n g b r b", level =>
        {
            level.Goals.Moves = 1;
            level.Goals.Tasks.Add(new() { Element = ElementType.Simple, Color = 0, Count = 3 + count });
        });
        var seen = new List<LocState>();
        board.Level.OnChangeState += seen.Add;
        board.Swipe((2, 0), (2, 1));
        Assert.Equal(end, seen[0]);
    }

    /// <summary>Wherever the shuffle puts the reds, one comes to stand beside the mould, which takes it in.</summary>
    [Fact]
    public void A_reshuffle_that_meets_the_last_goal_wins_also_when_no_move_is_left()
    {
        using var board = PlayedBoard.From("""
            r g  r
            b r= y
            r o  r
            """, level => level.Goals.Tasks.Add(new() { Count = 1 }), refill: true);
        var offers = Count(board);
        EndTurn(board);
        board.Test.Until(() => board.Level.Result != null, seconds: 60);
        Assert.Equal((true, 0), (board.Level.Result!.Win, offers.Made));
    }

    [Fact]
    public void A_level_that_no_shuffle_can_save_offers_no_moves()
    {
        using var board = PlayedBoard.From("r # r # r", refill: true);
        var offers = Count(board);
        EndTurn(board);
        board.Settle();
        Assert.Equal((true, 0), (board.Level.Result!.IsNoMoreMoves, offers.Made));
    }

    [Fact]
    public void Who_leaves_while_the_last_pieces_fly_is_offered_no_moves()
    {
        using var board = PlayedBoard.From("r r g r \n g b r b", level =>
        {
            level.Goals.Moves = 1;
            level.Goals.Tasks.Add(new() { Count = 9 });
        });
        var (offers, queue) = (Count(board), board.Level.Queue);
        queue.Add(new SwipeCommand(new(2, 0), new(0, 1)), StepQueuePriority.Automatch);
        board.Test.Until(() => board.Progress.Cycles.Value > 0);
        Assert.True(queue.IsQueueBusy());
        board.Level.Lose(manualQuit: true);
        board.Settle();
        Assert.Equal((LocState.Lose, 0), (board.Level.State, offers.Made));
    }

    /// <summary>The pause may begin in the very step in which the pieces have changed places.</summary>
    [Fact]
    public void A_move_that_a_pause_falls_into_counts_like_any_other()
    {
        var swapSteps = (int)(SwipeCommand.MoveTime * Clock.StepsPerSecond);
        for (var steps = swapSteps - 2; steps < swapSteps + 3; steps++)
        {
            using var board = PlayedBoard.From("r r g r \n g b r b", level => level.Goals.Moves = 5);
            board.Level.Queue.Add(new SwipeCommand(new(2, 0), new(0, 1)), StepQueuePriority.Automatch);
            board.Test.Steps(steps);
            board.Test.Host.Post(board.Level.Pause);
            board.Test.Seconds(.5f);
            board.Level.Resume();
            board.Settle();
            Assert.Equal((4, 1), (board.Progress.Turns.Value, board.Progress.TurnsSpent.Value));
        }
    }

    [Fact]
    public void A_level_that_a_dark_sweet_wins_counts_all_points_of_the_blast_that_has_hit_it()
    {
        using var board = PlayedBoard.From("""
            X  r  g  b
            r* S3 S3 S3
            g  b  r  g
            """);
        board.Level.Grid.Hit(new(0, 1), ElementType.AreaBomb, HitType.Dirrect);
        board.Test.Until(() => board.Level.Result != null);
        board.Test.Seconds(2);
        Assert.Equal(board.Level.Model.Score.Data.Value, board.Level.Result!.Score);
    }

    static void EndTurn(PlayedBoard board)
    {
        board.Progress.Turns.Value = 0;
        board.Level.Queue.Add(new FinalizeCommand(), StepQueuePriority.Finalize);
        board.Level.Queue.Add(new CheckShuffleCommand(), StepQueuePriority.Finalize);
    }

    static Offers Count(PlayedBoard board)
    {
        var offers = new Offers();
        board.Test.Host.Provide<LevelDialogs>(offers);
        return offers;
    }

    sealed class Offers : LevelDialogs
    {
        public int Made { get; private set; }

        public override bool OfferContinue(int attempt, List<BombToAddData> reward, List<IGoal> goals)
        {
            Made++;
            return false;
        }
    }
}
