namespace Tests;

public class HintTests
{
    [Theory]
    [InlineData("r r g r r \n g b r b g", "2,0 2,1", 100, 5)]
    [InlineData("g r b g \n b r g b \n r g r r \n g b g b", "0,1 1,1", 5, 5)]
    [InlineData("r r g r \n g b r b", "2,0 2,1", 4, 4)]
    [InlineData("r g b \n g r b \n r r g", "0,2 0,1", 3, 4)]
    [InlineData("r b o b \n r r g b \n b o r p", "2,0 2,1", 2, 3)]
    public void The_best_move_lights_up_its_figure_alone(string drawing, string move, int rank, int lit)
    {
        using var board = PlayedBoard.From(drawing, refill: true);
        var hint = board.Level.Core.FindHint()!;
        var (from, to) = (hint.CorrectElement.Point, hint.WrongElement.Point);
        Assert.Equal((move, rank, lit), ($"{from.X},{from.Y} {to.X},{to.Y}", hint.GetRank(), hint.TotalElements));
    }

    [Theory]
    [InlineData("r g b r \n b r g b")]
    [InlineData("r= r g r \n g b o p")]
    [InlineData("r r # r \n g b r g")]
    public void A_board_without_a_move_gives_no_hint(string drawing)
    {
        using var board = PlayedBoard.From(drawing, refill: true);
        Assert.Null(board.Level.Core.FindHint());
    }

    /// <summary>Every swap of many boards is tried out.</summary>
    [Fact]
    public void The_hints_are_exactly_the_swaps_that_make_a_match()
    {
        for (var seed = 0; seed < 40; seed++)
        {
            using var board = PlayedBoard.Random(7, 6, seed);
            var grid = board.Level.Grid;
            var hinted = board.Level.Core.FindAllHints().Select(hint => Pair(hint.CorrectElement.Point, hint.WrongElement.Point)).ToHashSet();
            foreach (var point in grid.GetEnumerable(Layer.Match))
                foreach (var other in new[] { point + new Point(1, 0), point + new Point(0, 1) })
                {
                    if (!grid.Exist(other)) continue;
                    grid.Exchange(point, other);
                    var matches = board.Level.Core.FindMatchesList(false).Count > 0;
                    grid.Exchange(point, other);
                    Assert.True(matches == hinted.Contains(Pair(point, other)), $"{point} and {other} of\n{board}");
                }
        }
    }

    static (int, int, int, int) Pair(Point a, Point b) =>
        a.X + a.Y < b.X + b.Y ? (a.X, a.Y, b.X, b.Y) : (b.X, b.Y, a.X, a.Y);
}
