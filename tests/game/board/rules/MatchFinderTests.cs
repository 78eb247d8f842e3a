namespace Tests;

public class MatchFinderTests
{
    /// <summary>The figure, its rotation, the cell of its bomb and the number of cells that go.</summary>
    public static TheoryData<string, string, FigureType, int, (int, int), int> Figures => new()
    {
        { "line of three", "r r r", FigureType.Line3, 1, (0, 0), 3 },
        { "line of four", "r r r r", FigureType.Line4, 1, (1, 0), 4 },
        { "column of four", "r \n r \n r \n r", FigureType.Line4, 0, (0, 1), 4 },
        { "line of five", "r r r r r", FigureType.Line5, 1, (2, 0), 5 },
        { "line of six", "r r r r r r", FigureType.Line5, 1, (2, 0), 6 },
        { "corner", "r g b \n r b g \n r r r", FigureType.L5, 3, (0, 0), 5 },
        { "T", "r r r \n g r b \n b r g", FigureType.T5, 3, (1, 2), 5 },
        { "plus", "g r b \n r r r \n b r g", FigureType.Cross, 0, (1, 1), 5 },
        { "line of five with a column", "g b r g b \n b g r b g \n r r r r r", FigureType.Line5, 1, (2, 0), 7 },
        { "square", "r r \n r r", FigureType.Square, 0, (0, 0), 4 },
        { "square with a fifth", "r r g \n r r r", FigureType.Square, 0, (0, 0), 5 },
        { "two lines of four", "r r r r \n r r r r", FigureType.Line4, 1, (1, 0), 8 },
        { "U", "r g r \n r b r \n r r r", FigureType.L5, 0, (0, 0), 7 },
    };

    [Theory]
    [MemberData(nameof(Figures))]
    public void A_group_counts_as_its_strongest_figure(string name, string drawing, FigureType type, int rotation, (int X, int Y) spawn, int cells)
    {
        using var board = PlayedBoard.From(drawing);
        var match = Assert.Single(board.Level.Core.FindMatchesList(false));
        Assert.Equal((name, type, (FigureRotation)rotation), (name, match.FigureData.Type, match.FigureData.Rotation));
        Assert.Equal(new Point(spawn.X, spawn.Y), match.SpawnPoint);
        Assert.Equal(cells, match.Points.Distinct().Count());
        Assert.Equal(cells, match.Points.Count);
        var simple = Assert.Single(board.Level.Core.FindMatchesList(true));
        Assert.True(simple.FigureData.Type is FigureType.Line3 or FigureType.Square);
    }

    [Theory]
    [InlineData("r r g r")]
    [InlineData("r r # r")]
    [InlineData("r r r= g")]
    [InlineData("r r S g")]
    public void Holes_forms_and_pieces_without_a_colour_part_a_line(string drawing)
    {
        using var board = PlayedBoard.From(drawing);
        Assert.Empty(board.Level.Core.FindMatchesList(false));
    }
}
