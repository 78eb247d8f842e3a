namespace Tests;

public class ShuffleTests
{
    const string Dead = """
        r g b r g b
        g b r g b r
        b r g b r g
        r g b r g b
        """;

    [Fact]
    public void A_shuffled_board_has_a_move_and_no_match_and_the_same_pieces()
    {
        for (var seed = 0; seed < 20; seed++)
        {
            using var board = PlayedBoard.From(Dead, refill: true, seed: seed);
            var pieces = board.Level.Grid.GetAllElements().ToHashSet();
            Assert.False(board.Level.Core.IsGridCorrectToStart());
            Assert.True(board.Level.Core.Shuffle());
            Assert.True(board.Level.Core.IsGridCorrectToStart());
            Assert.True(pieces.SetEquals(board.Level.Grid.GetAllElements()));
        }
    }

    [Fact]
    public void What_is_held_or_no_sweet_keeps_its_cell()
    {
        using var board = PlayedBoard.From("""
            r   g+K b r   g b
            S   b   r g+K b r
            b   r   g b   r g
            r+K g   b r   g M
            """, refill: true);
        Assert.True(board.Level.Core.Shuffle());
        board.ShouldShow("""
            ?   g+K ? ?   ? ?
            S   ?   ? g+K ? ?
            ?   ?   ? ?   ? ?
            r+K ?   ? ?   ? M
            """);
    }

    /// <summary>Where moulds of every colour stand around, each sweet has one of its own beside it; they take it in afterwards.</summary>
    [Fact]
    public void Moulds_do_not_stand_in_the_way_of_a_shuffle()
    {
        using var board = PlayedBoard.From("""
            r g b r g b
            b r g b r g
            g b r g b r
            r= g= b= r= g= b=
            """, refill: true);
        Assert.True(board.Level.Core.Shuffle());
        board.Run(new CheckShuffleCommand(), StepQueuePriority.Finalize);
        Assert.Equal(LocState.Play, board.Level.State);
    }

    [Fact]
    public void Without_enough_pieces_all_stay_where_they_were()
    {
        using var board = PlayedBoard.From("r g b \n g b r", refill: true);
        Assert.False(board.Level.Core.Shuffle());
        board.ShouldShow("r g b \n g b r");
    }

    [Fact]
    public void A_board_that_goes_dead_is_shuffled_after_the_move()
    {
        using var board = PlayedBoard.From(Dead, refill: true);
        board.Run(new CheckShuffleCommand(), StepQueuePriority.Finalize);
        Assert.NotNull(board.Level.Core.FindHint());
        Assert.Equal(LocState.Play, board.Level.State);
    }

    [Fact]
    public void A_board_that_no_shuffle_can_save_is_lost()
    {
        using var board = PlayedBoard.From("r g b \n g b r", refill: true);
        board.Run(new CheckShuffleCommand(), StepQueuePriority.Finalize);
        Assert.True(board.Level.Result!.IsNoMoreMoves);
    }

    /// <summary>A booster may leave a dead board behind; the check must not be forgotten.</summary>
    [Fact]
    public void A_check_that_a_pause_puts_off_is_made_up_for()
    {
        using var board = PlayedBoard.From(Dead, refill: true);
        board.Level.Pause();
        board.Run(new CheckShuffleCommand(), StepQueuePriority.Finalize);
        Assert.Null(board.Level.Core.FindHint());
        board.Level.Resume();
        board.Settle();
        Assert.NotNull(board.Level.Core.FindHint());
    }
}
