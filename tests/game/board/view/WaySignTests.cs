namespace Tests.Board;

public sealed class WaySignTests
{
    const string Ways = "^>v<";

    /// <summary>
    /// Rows from the top, with the way in which each cell's sweet goes; a space is a gap. A sign is its arrow and where it stands, in cells from the
    /// lower left one.
    /// </summary>
    [Theory]
    [InlineData("vvv|vvv", "")]
    [InlineData(">>v|^ v|^<<", "> 0.5 2.57, v 2.57 1.5, < 1.5 -0.57, ^ -0.57 0.5")]
    [InlineData("<<>>>|vv^^^", "> 3 1.57, < 0.5 1.57")]
    [InlineData("^^|^^|^ |^^", "^ 1.57 2.5, ^ -0.57 1.5")]
    public void The_boards_edge_shows_the_ways_that_are_not_the_usual_one(string board, string signs)
    {
        var rows = board.Split('|');
        var cells = rows.SelectMany((row, y) => row.Select((_, x) => new Point(x, rows.Length - 1 - y))).Where(cell => At(cell) != ' ').ToHashSet();
        var found = WaySign.Of(cells, cell => DirectionsConfig.GetDirection(Ways.IndexOf(At(cell))))
            .Select(static sign =>
                (Arrow: Ways[(int)DirectionsConfig.DirectionFromPoint(sign.Way)], Place: new Vector2(sign.Cell.X, sign.Cell.Y) + sign.Place));
        Assert.Equal(signs.Split(", ", StringSplitOptions.RemoveEmptyEntries).Order(),
            found.Select(static sign => FormattableString.Invariant($"{sign.Arrow} {sign.Place.X:0.##} {sign.Place.Y:0.##}")).Order());

        char At(Point cell) => rows[rows.Length - 1 - cell.Y][cell.X];
    }
}
