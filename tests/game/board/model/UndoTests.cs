namespace Tests.Board;

public sealed class UndoTests
{
    const string Start = """
        r g b y
        r r g r
        g b r b
        """;

    [Fact]
    public void Going_back_shows_the_board_before_the_move_and_counts_for_nothing()
    {
        using var board = PlayedBoard.From(Start);
        board.Level.EventBus.EndCycle();
        board.Swipe((2, 0), (2, 1));
        var (after, destroyed, score) = (board.ToString(), board.Progress.TotalDestroyedColors.Total(0), board.Level.Model.Score.Data.Value);
        Assert.True(destroyed > 0);
        board[0, 0]!.Input!.OnClick();
        Assert.NotNull(board.Level.View.SelectorView.SelectedElement);
        board.Level.Flow.UndoRedo.Undo();
        Assert.Null(board.Level.View.SelectorView.SelectedElement);
        board.ShouldShow(Start);
        board.Level.Flow.UndoRedo.Redo();
        board.ShouldShow(after);
        Assert.Equal((destroyed, score), (board.Progress.TotalDestroyedColors.Total(0), board.Level.Model.Score.Data.Value));
    }

    [Fact]
    public void A_board_from_before_a_reshuffle_is_shuffled_again()
    {
        using var board = PlayedBoard.From("""
            r g b r g b
            g b r g b r
            b r g b r g
            """, refill: true);
        board.Level.EventBus.EndCycle();
        board.Run(new CheckShuffleCommand(), StepQueuePriority.Finalize);
        board.Level.EventBus.EndCycle();
        board.Settle();
        board.Level.Flow.UndoRedo.Undo();
        Assert.False(board.Level.Core.CanMove());
        board.Settle();
        Assert.True(board.Level.Core.CanMove());
    }

    /// <summary>Sleepers sleep on, shooters don't fire, a basket keeps all its cells, and lamps are lit or dark as they were.</summary>
    [Fact]
    public void Whatever_stood_on_the_board_comes_back_as_it_was()
    {
        const string Strange = """
            W2 E3 e r%
            L  e  e C2
            L  r  g S3
            """;
        using var board = PlayedBoard.From(Strange);
        board.Hit(0, 0);
        board.Level.EventBus.EndCycle();
        board.Level.EventBus.EndCycle();
        var (before, facing) = (board.ToString(), board[3, 2]!.Directioner!.Direction);
        board.Level.Flow.UndoRedo.Undo();
        board.Settle();
        Assert.Equal(before, board.ToString());
        Assert.Equal([true, false], [.. new[] { 0, 1 }.Select(y => ((TriggerArmor)board[0, y]!.Armor!).IsTriggered)]);
        Assert.Equal((facing, 1), (board[3, 2]!.Directioner!.Direction, board.Progress.TotalTriggeredElements.Total(ElementType.Lighter)));
        board.Hit(2, 1);
        Assert.Equal(2, board[1, 2]!.Armor!.Hp);
    }
}
