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
        board.Level.Flow.UndoRedo.Undo();
        board.ShouldShow(Start);
        board.Level.Flow.UndoRedo.Redo();
        board.ShouldShow(after);
        Assert.Equal((destroyed, score), (board.Progress.TotalDestroyedColors.Total(0), board.Level.Model.Score.Data.Value));
    }
}
