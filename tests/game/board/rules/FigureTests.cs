namespace Tests;

public class FigureTests
{
    readonly FiguresConfig figures = new();

    [Fact]
    public void Every_rotation_is_a_quarter_turn_to_the_left()
    {
        Assert.Equal("X__\nX__\nXXX\n", figures.GetFiguresByType(FigureType.L5)[0].ToString());
        Assert.Equal("__X\n__X\nXXX\n", figures.GetFiguresByType(FigureType.L5)[1].ToString());
        Assert.Equal("XXX\n__X\n__X\n", figures.GetFiguresByType(FigureType.L5)[2].ToString());
        Assert.Equal("XXX\n_X_\n_X_\n", figures.GetFiguresByType(FigureType.T5)[0].ToString());
        Assert.Equal("X__\nXXX\nX__\n", figures.GetFiguresByType(FigureType.T5)[1].ToString());
        Assert.Equal((4, 1), (figures.GetFiguresByType(FigureType.Line4)[1].SizeX, figures.GetFiguresByType(FigureType.Line4)[1].SizeY));
    }

    [Fact]
    public void Stronger_figures_are_looked_for_first()
    {
        Assert.Equal(28, figures.List.Count);
        Assert.Equal(
            [FigureType.Line5, FigureType.Cross, FigureType.T5, FigureType.L5, FigureType.Line4],
            figures.ComplexFigures.ToArray().Select(figure => figure.Data.Type).Distinct());
    }
}
