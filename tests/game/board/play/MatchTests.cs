namespace Tests;

public class MatchTests
{
    [Fact]
    public void A_line_of_three_goes_and_the_rest_falls()
    {
        using var board = PlayedBoard.From("""
            g b y b
            r r g y
            g b r y
            """);
        board.Swipe((2, 0), (2, 1));
        board.ShouldShow("""
            . . . b
            g b y y
            g b g y
            """);
    }

    [Fact]
    public void A_line_of_four_leaves_a_bomb_where_the_piece_was_moved()
    {
        using var board = PlayedBoard.From("""
            r g b y
            r r g r
            g b r b
            """);
        board.Swipe((2, 0), (2, 1));
        board.ShouldShow("""
            . . b  .
            r g r| y
            g b g  b
            """);
    }

    [Fact]
    public void A_swap_without_a_figure_goes_back_and_costs_no_move()
    {
        using var board = PlayedBoard.From("""
            r g b
            g b r
            """);
        board.Swipe((0, 0), (0, 1));
        board.ShouldShow("""
            r g b
            g b r
            """);
        Assert.Equal(0, board.Progress.TurnsSpent.Value);
    }
}
