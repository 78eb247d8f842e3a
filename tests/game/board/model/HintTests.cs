namespace Tests.Board;

public sealed class HintTests
{
    const string Start = """
        r g b y
        r r g r
        g b r b
        """;

    [Fact]
    public void A_player_who_rests_is_shown_a_move_until_he_makes_one()
    {
        using var board = PlayedBoard.From(Start);
        var hints = board.Level.Flow.Hint;
        hints.HideHint();
        board.Test.Seconds(1.9f);
        Assert.False(IsShown(board));
        board.Test.Seconds(.3f);
        Assert.True(IsShown(board));
        board.Level.EventBus.StartCycle(true);
        board.Test.Seconds(1.5f);
        Assert.False(IsShown(board));
    }

    [Fact]
    public void Who_wants_no_hints_gets_none()
    {
        using var board = PlayedBoard.From(Start);
        board.Level.Flow.Hint.SetHintEnabled(false);
        board.Test.Seconds(5);
        Assert.False(IsShown(board));
    }

    static bool IsShown(PlayedBoard board) => board.Level.Grid.GetAllElementsOnLayer(Layer.Match).Exists(element => element.Tweener.HintPlayed);
}
